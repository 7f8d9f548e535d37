/*
 * Execute rolls once in each run whether the second action begins, and does not wait for it;
 * OnStopped disposes of it even if it did not begin.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets another action run beside it, sometimes.</summary>
public abstract class BossExecuteAction : ARoutineAction
{
    [Setting("Runs beside it.")] ABaseAction? _action;
    [Setting("Percent.")] int _executeChance = 50;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _action?.Init(ActionServices.NextActionGenerationID(id, 0), signalBus);
    }

    public override void Execute()
    {
        base.Execute();
        if (GameServices.GetResultByRate(_executeChance)) _action?.Begin();
    }

    /// <summary>
    /// A subclass that overrides this has to call it, or the second action is not disposed of.
    /// </summary>
    protected override void OnStopped() => _action?.Dispose();
}
