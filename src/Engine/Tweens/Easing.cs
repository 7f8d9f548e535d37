namespace Drellix.Engine.Tweens;

/// <summary>How a tween spreads its way over its time: one of the named eases or a curve.</summary>
public readonly struct Easing
{
    readonly Ease _ease;
    readonly Curve _curve;

    Easing(Ease ease, Curve curve) => (_ease, _curve) = (ease, curve);

    public static implicit operator Easing(Ease ease) => new(ease, default);

    public static implicit operator Easing(Curve curve) => new(Ease.Linear, curve);

    public float At(float share) => _curve.IsEmpty ? _ease.At(share) : _curve.At(share);

    /// <summary>"out-quad", or a curve such as "0 0, 0.2 1, 1 0".</summary>
    public static bool TryParse(string? text, out Easing easing)
    {
        easing = default;
        if (Curve.TryParse(text, out var curve)) easing = curve;
        else if (Enum.TryParse((text ?? "").Replace("-", ""), ignoreCase: true, out Ease ease) && Enum.IsDefined(ease)) easing = ease;
        else return false;
        return true;
    }

    public override string ToString() => _curve.IsEmpty ? _ease.ToString() : _curve.ToString();
}
