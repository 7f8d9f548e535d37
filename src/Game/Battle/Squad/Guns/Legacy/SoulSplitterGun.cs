namespace Drellix.Game.Battle.Squad;

/// <summary>Keeps to one target until that cannot be aimed at any more, and shakes with each shot.</summary>
public sealed class SoulSplitterGun : PlayerGun
{
    [Inject] readonly SignalBus _signal;

    protected override void OnCreated()
    {
        base.OnCreated();
        _signal.Subscribe<EnemyUntargetableSignal>(OnTargetable);
    }

    protected override void Shoot(Transform target)
    {
        World.Shakes.Short3D(0.15f, 15, 4);
        base.Shoot(target);
    }

    void OnTargetable(EnemyUntargetableSignal signal)
    {
        if (!signal.targetable) (Aiming as LockAndShootRailAiming)?.ConfirmLockingTarget(signal.baseEnemy);
    }
}
