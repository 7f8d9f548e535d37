namespace Drellix.Game.Battle.Projectiles;

/// <summary>Where a follower is, seen from its carrier.</summary>
[Partner]
public abstract class AFollowTrajectory : Component
{
    /// <summary>Its last flight; the carrier comes from a pool and may fly anew.</summary>
    Held<MathfGraphFollowCarryBullet> _carrier;

    /// <summary>Null when its flight is over.</summary>
    protected MathfGraphFollowCarryBullet? Carrier => _carrier.Value is { IsActive: true } carrier ? carrier : null;

    public void Follow(MathfGraphFollowCarryBullet carrier)
    {
        _carrier = new Held<MathfGraphFollowCarryBullet>(carrier);
        // The carrier may end before the first step.
        GetPosition(0, 0);
    }

    /// <param name="time">Seconds of flight.</param>
    /// <param name="deltaTime">Seconds since the last call.</param>
    public abstract Vector3 GetPosition(float time, float deltaTime);
}

/// <summary>From one side to the other.</summary>
public sealed class SinFollowTrajectory : AFollowTrajectory
{
    [Setting("World units behind the carrier.")] float _followDistance;
    [Setting("World units to the side; below 0 it begins on the other one.")] float a = 1;
    [Setting("Times that it crosses the middle in a second.")] float b = 1;

    Vector3 _heading, _middle;
    float _speed;

    public override Vector3 GetPosition(float time, float deltaTime)
    {
        if (Carrier is { } carrier)
        {
            _heading = carrier.Transform.Up;
            _speed = carrier.Speed;
            _middle = carrier.Transform.Position - _heading * _followDistance;
        }
        else _middle += _heading * (_speed * deltaTime);
        var aside = _heading.Flat().Turned(90).Normal();
        return _middle + (aside * (a * MathF.Sin(b * MathF.PI * time))).At(0);
    }
}
