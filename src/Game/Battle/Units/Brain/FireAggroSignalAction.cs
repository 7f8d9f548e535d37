namespace Drellix.Game.Battle.Units;

/// <summary>Calls those near the unit as soon as a condition holds; with an announcer also those behind walls.</summary>
public sealed class FireAggroSignalAction : ABaseAction
{
    [Setting] ACondition _endCondition;
    [Setting] BaseEnemy _baseEnemy;

    readonly EnemyAggroSignal _aggroSignal = new();

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _endCondition.Init(signalBus);
        _aggroSignal.enemy = _baseEnemy;
    }

    protected override void Step()
    {
        if (!_endCondition.IsFilled()) return;
        _signal.Fire(_aggroSignal);
        _baseEnemy.Get<AggroAnnouncer>()?.AnnounceOther(_aggroSignal);
        End();
    }

    protected override void OnStopped() => _endCondition.ClearData();
}
