namespace Drellix.Game.Battle.Bosses;

/// <summary>A part of a boss with phases of its own, which run when the boss says so.</summary>
public interface IPhasedPart
{
    /// <param name="index">The phase, counted from 0.</param>
    void RunLoopingAction(int index);

    void StopRunningAction();
}

/// <summary>Runs a phase of a boss's parts until its condition holds. It ends with the action, wherever the parts are in it.</summary>
public abstract class AFragmentsRunAction<TPart> : ANormalAction where TPart : IPhasedPart
{
    [Setting] ACondition _endCondition;
    [Setting("The phase of the parts, counted from 0.")] int _runPhaseId;
    [Setting(Required = true)] protected TPart[] _fragments = [];

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _endCondition.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        RunAll();
    }

    /// <summary>By itself all at once.</summary>
    protected virtual void RunAll()
    {
        foreach (var fragment in _fragments) Run(fragment);
    }

    protected void Run(TPart fragment) => fragment.RunLoopingAction(_runPhaseId);

    protected override void Step()
    {
        if (_endCondition.IsFilled()) End();
    }

    protected override void OnStopped()
    {
        _endCondition.ClearData();
        foreach (var fragment in _fragments) fragment.StopRunningAction();
    }
}

/// <summary>All at once.</summary>
public sealed class BossFragmentsRunAction : AFragmentsRunAction<BossAssembleFragment>;

/// <summary>One after the other, in an order of chance. The turn of one that has fallen passes in silence.</summary>
public sealed class BossRandomFragmentRunAction : AFragmentsRunAction<BossAssembleFragment>, IChecked
{
    [Setting("Seconds after each start, one for each part.", Required = true)] float[] _delayTimes = [];

    readonly List<int> _cachedIndexs = [];

    public IEnumerable<string> Check()
    {
        if (_delayTimes.Length < _fragments.Length) yield return $"it has {_fragments.Length} parts and {_delayTimes.Length} delays; each part needs one.";
    }

    protected override void RunAll()
    {
        _cachedIndexs.Clear();
        for (int i = 0; i < _fragments.Length; i++) _cachedIndexs.Add(i);
        StartRoutine(StartInTurn());
    }

    IEnumerator<Wait> StartInTurn()
    {
        for (int i = 0; i < _fragments.Length; i++)
        {
            int at = World.Random.Range(0, _cachedIndexs.Count);
            Run(_fragments[_cachedIndexs[at]]);
            _cachedIndexs.RemoveAt(at);
            yield return Wait.Seconds(_delayTimes[i]);
        }
    }
}
