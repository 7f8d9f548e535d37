namespace Drellix.Engine.Paths;

/// <summary>Carries its object along a curve, turned to where it goes: by itself at an even speed, or as far as it is told.</summary>
public sealed class CurveFollower : Component
{
    [Setting("The curve to follow.")] public PathCurve? Curve { get; set; }

    [Setting("World units a second; 0 waits to be moved.")] public float Speed { get; set; }

    float _distance;

    /// <summary>The part of the curve's length that lies behind, 0 to 1.</summary>
    public float Fraction
    {
        get => Curve is { Length: > 0 } curve ? _distance / curve.Length : 0;
        set
        {
            if (Curve is null) return;
            _distance = Math.Clamp(value, 0, 1) * Curve.Length;
            Place(0);
        }
    }

    /// <summary>Goes on by a distance, below 0 backwards. Round and round on a closed curve.</summary>
    public void Move(float distance)
    {
        if (!Curve.IsAlive() || Curve.Length <= 0 || distance == 0) return;
        float length = Curve.Length;
        _distance += distance;
        if (Curve.Closed) _distance -= MathF.Floor(_distance / length) * length;
        else _distance = Math.Clamp(_distance, 0, length);
        Place(distance);
    }

    protected internal override void OnEnabled() => _distance = 0;

    protected internal override void OnStep() => Move(Speed * GameTime.StepLength);

    void Place(float distance)
    {
        var to = Curve!.At(Curve.ShareAt(_distance));
        var way = to - Transform.Position;
        Transform.Position = to;
        if (distance != 0 && way.HasDirection()) Transform.Rotation = Rotations.Look(distance > 0 ? way : -way, -Vector3.UnitZ);
    }
}
