namespace Drellix.Game.UI.Battle;

/// <summary>Health of a vehicle of the squad with its shield behind it. A shield beyond full health comes back from the right end.</summary>
public sealed class VehicleHealth : Component
{
    /// <summary>The least that is drawn of a vehicle that still lives.</summary>
    const float LeastShown = 0.025f;

    /// <summary>Below this share it is in danger.</summary>
    const float LowShare = 0.3f;

    [Setting("Its colour.")] Paint _full;
    [Setting("Its colour in danger.")] Paint _low;
    [Setting] Bar _fill;
    [Setting("The shield beyond full health.")] Image _overflow;

    float _share = 1, _shield;

    /// <param name="share">Of full health.</param>
    public void ShowHealth(float share)
    {
        _share = Math.Clamp(share, 0, 1);
        _fill.Value = _share is > 0 and < LeastShown ? LeastShown : _share;
        _fill.Colour = _share < LowShare ? _low : _full;
        ShowShield(_shield);
    }

    /// <param name="share">Of full health.</param>
    public void ShowShield(float share)
    {
        _shield = MathF.Max(0, share);
        float together = _share + _shield;
        _fill.Preview = _shield > 0 ? MathF.Min(1, together) : 0;
        _overflow.Shown = _shield > 0 ? Math.Clamp(together - 1, 0, 1) : 0;
    }
}
