namespace Drellix.Game.Battle.Bosses;

/// <summary>Two beams that are on until the order ends.</summary>
public sealed class LaserBeamStrategy : AEnemyShootStrategy
{
    [Setting("They are hidden at first.", Required = true)] PersistLaserWithCharge _laser1, _laser2;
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

    void Switch(bool isOn)
    {
        if (_isShooting == isOn) return;
        _isShooting = isOn;
        _laser1.Object.SetActive(isOn);
        _laser2.Object.SetActive(isOn);
        var calls = isOn ? _onStartShootEvent : _onFinishShootEvent;
        calls.Run();
    }
}
