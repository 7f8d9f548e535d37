namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires at something that its template names, such as a point that wanders over the arena.</summary>
public sealed class BossShootingCustomTarget : ABossShooting
{
    [Setting("Aims there.", Required = true)] Transform _target;
    [Setting("Degrees a second; below 0 at once.")] float _turnSpeed = 250;
    [Setting("Ends after some volleys, or single shots.")] bool _endAfterShots;
    [Setting("Volleys, or single shots, after which it ends.")] int _shotTurn = 3;

    int _shotTurnTimer;

    public override bool IsEndless => !HasStop && !_endAfterShots;

    protected override Transform Target => _target;

    protected override Vector3 AimPoint => _target.Position;

    public override void Execute()
    {
        _shotTurnTimer = 0;
        base.Execute();
    }

    protected override bool IsOver() => base.IsOver() || (_endAfterShots && _shotTurnTimer >= _shotTurn);

    protected override void OnVolleyFired() => _shotTurnTimer++;

    protected override void Turn()
    {
        if (_turnSpeed < 0) base.Turn();
        else Heading.TurnTo(rotateBody, AimPoint, _turnSpeed);
    }
}
