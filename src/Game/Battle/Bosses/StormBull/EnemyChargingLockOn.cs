namespace Drellix.Game.Battle.Bosses;

/// <summary>Lays a line on the squad, which then stands still and blinks. What strikes along it comes after this action.</summary>
public sealed class EnemyChargingLockOn : ANormalAction
{
    [Setting("Turns to the squad as long as the line follows it.")] Transform rotateBody;
    [Setting("The muzzle.")] Transform barrel;
    [Setting("The line.")] TrackingLaser twoPointLinerender;
    [Setting("Is put where the line has stood still.")] Transform gunTarget;
    [Inject] readonly PlayerTransform _playerTrans;

    public override void Execute()
    {
        base.Execute();
        twoPointLinerender.StartTracking(barrel, _playerTrans.Value, LockOn, rotateBody);
    }

    protected override void OnPlayerTransChange() => twoPointLinerender.ChangeTarget(_playerTrans.Value);

    protected override void OnStopped() => twoPointLinerender.StopTracking();

    void LockOn()
    {
        gunTarget.Position = twoPointLinerender.Goal;
        End();
    }
}
