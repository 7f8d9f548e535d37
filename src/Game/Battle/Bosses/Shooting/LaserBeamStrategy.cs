/*
 * Shoot and StopShoot both lead to Switch, which keeps the state, has the heir set its beams and
 * then runs the calls for the start or the finish. Barrel and target are ignored, so a change of
 * target does nothing to beams that are on.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Beams that are on until the order ends. An heir knows which.</summary>
public abstract class ALaserBeamStrategy : AEnemyShootStrategy
{
    [Setting] Calls _onStartShootEvent = new();
    [Setting] Calls _onFinishShootEvent = new();

    bool _isShooting;

    public override bool IsShooting => _isShooting;

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot() => Switch(true);

    public override void StopShoot() => Switch(false);

    protected abstract void SetBeams(bool isOn);

    void Switch(bool isOn)
    {
        // A second Shoot while the beams are on, or a StopShoot while they are off, changes
        // nothing and runs no calls.
        if (_isShooting == isOn) return;
        _isShooting = isOn;
        SetBeams(isOn);
        var calls = isOn ? _onStartShootEvent : _onFinishShootEvent;
        calls.Run();
    }
}

/// <summary>Two of them.</summary>
public sealed class LaserBeamStrategy : ALaserBeamStrategy
{
    [Setting("The beams, which are hidden at first.", Required = true)] PersistLaserWithCharge _laser1, _laser2;

    protected override void SetBeams(bool isOn)
    {
        _laser1.Object.SetActive(isOn);
        _laser2.Object.SetActive(isOn);
    }
}
