namespace Drellix.Game.Battle.Actions;

/// <summary>Calls those near the unit, once.</summary>
public sealed class BehaviourListenAggroAction : AInstantAction
{
    [Setting] SceneObject? _aggroEffect;
    [Setting] BaseEnemy _baseEnemy;

    readonly EnemyAggroSignal _aggroSignal = new();

    protected override void Do()
    {
        _aggroEffect?.Show();
        _aggroSignal.enemy = _baseEnemy;
        _signal.Fire(_aggroSignal);
    }
}

/// <summary>Calls those near the unit as soon as a condition holds.</summary>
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
        End();
    }
}

/// <summary>Breaks a fight off as soon as the trigger holds. The unit stays on its guard.</summary>
public sealed class StopAggroAction : AConditionalAction
{
    [Setting] SceneObject? _aggroEffect;
    [Setting] SceneObject? _highAlertEffect;
    [Setting] DetectAggroAction _detectAggroAction;
    [Inject] readonly EnemyState _enemyState;

    protected override void Step()
    {
        if (!IsTriggered) return;
        _detectAggroAction.CheckPlayerInDetectRange();
        _aggroEffect?.Hide();
        _highAlertEffect?.Show();
        _enemyState.IsAggro = false;
        End();
    }
}

/// <summary>Hands the call of a unit on to all others on screen, through walls.</summary>
public sealed class AggroAnnouncer : Component
{
    public void AnnounceOther(EnemyAggroSignal signal)
    {
        var caller = signal.enemy;
        float range = caller.GetEnemyRecord().AggroSpreadRange;
        var others = LevelManager.Instance.OnScreenEnemies;
        for (int i = others.Count - 1; i >= 0; i--)
        {
            var other = others[i];
            if (other != caller && Vector3.Distance(other.Transform.Position, caller.Transform.Position) < range) other.ListenAggroSignal();
        }
    }
}
