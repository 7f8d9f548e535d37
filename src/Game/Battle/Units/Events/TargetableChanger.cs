namespace Drellix.Game.Battle.Units;

/// <summary>Lets guns aim at a unit, or no longer.</summary>
public sealed class TargetableChanger : Component
{
    [Setting] BaseEnemy _baseEnemy;
    [Setting] bool _targetable;
    [Inject] readonly SignalBus _signalBus;

    public void ChangeTargetable() => _signalBus.Fire(new EnemyUntargetableSignal { baseEnemy = _baseEnemy, targetable = _targetable });
}
