namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets some turrets run a phase of their scripts, until a condition holds.</summary>
public sealed class BossBlocksRunAction : ANormalAction
{
    [Setting] ACondition _endCondition;
    [Setting("The phase, counted from 0.")] int _runPhaseId;
    [Setting(Required = true)] BossBlockFragment[] _fragments = [];

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _endCondition.Init(signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        foreach (var fragment in _fragments) fragment.RunLoopingAction(_runPhaseId);
    }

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
