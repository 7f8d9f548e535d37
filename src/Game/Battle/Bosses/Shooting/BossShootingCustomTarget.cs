namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires at something that its template names, such as a point that wanders over the arena.</summary>
public sealed class BossShootingCustomTarget : ACountedBossShooting
{
    [Setting("Aims there.", Required = true)] Transform _target;
    [Setting("Degrees a second; below 0 at once.")] float _turnSpeed = 250;

    protected override Transform Target => _target;

    protected override Vector3 AimPoint => _target.Position;

    protected override void Turn()
    {
        if (_turnSpeed < 0) base.Turn();
        else Heading.TurnTo(rotateBody, AimPoint, _turnSpeed);
    }
}
