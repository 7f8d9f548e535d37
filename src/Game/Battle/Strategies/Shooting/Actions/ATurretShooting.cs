namespace Drellix.Game.Battle.Strategies;

/// <summary>A turret that takes its time to turn, and fires only when it looks at the squad.</summary>
public abstract class ATurretShooting : AShootingAction
{
    /// <summary>Degrees past the squad at which it may fire.</summary>
    const float Aligned = 16;

    [Setting("Degrees a second.")] float rotateSpeed = 720;

    protected override bool IsStrict => true;

    protected override bool MayBegin() =>
        Vectors.AngleBetween(rotateBody.Forward.Flat(), (AimPoint - rotateBody.Position).Flat()) < Aligned;

    protected override void Turn() => TurnTo(AimPoint);

    protected void TurnTo(Vector3 place) => Heading.TurnTo(rotateBody, place, rotateSpeed);
}

/// <summary>The turret of a vehicle. It can hold its aim while its volley lasts, however the vehicle turns below it.</summary>
public sealed class TankShooting : ATurretShooting
{
    [Setting("During a volley it looks where it fired.")] bool _lockAimWhileShooting;

    Vector3 _lockShootingPlace;

    protected override void Release()
    {
        _lockShootingPlace = AimPoint;
        base.Release();
    }

    protected override void Turn() => TurnTo(_lockAimWhileShooting && shot.IsShooting ? _lockShootingPlace : AimPoint);
}

/// <summary>A turret that stands. It ends as soon as the squad is out of its range, and only turns while the trigger holds.</summary>
public sealed class TowerShooting : ATurretShooting
{
    protected override bool IsOver() =>
        base.IsOver() || Vector2.Distance(rotateBody.Position.Flat(), AimPoint.Flat()) >= Record.AttackRange + GameServices.HalfPlayerSize;

    protected override void Turn()
    {
        if (IsTriggered) base.Turn();
    }
}
