/*
 * Begins its children together in StartLoop and counts them down in OnChildEnded. The loop is over
 * only when the slowest has ended, and NextLoop takes it from there. Until then a child that ended
 * early stays idle.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>All at once.</summary>
public sealed class SameTimeAction : ACompositeAction
{
    [Setting] ABaseAction[] actions = [];

    /// <summary>Of those that this loop has started.</summary>
    int _numberActionsLeft;

    public SameTimeAction() => loopTimes = 1;

    public override bool IsEndless => base.IsEndless || Array.Exists(actions, static action => action.IsEndless);

    protected override IEnumerable<ABaseAction> Children => actions;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        // Nothing is reported when all are endless, as none then waits for another; TrueForAll
        // also holds for an empty list.
        if (Array.TrueForAll(actions, static action => action.IsEndless)) yield break;
        foreach (var action in actions.Where(static action => action.IsEndless))
            yield return $"{action.GetType().Name} never ends, so those beside it run only once; it needs a stop condition or a number of loops.";
    }

    /// <summary>Cuts it short, with a report.</summary>
    public override void ForceEndDispose()
    {
        Dispose();
        End();
    }

    /// <summary>It starts with the next loop.</summary>
    public void AddActionRuntime(ABaseAction newAction)
    {
        // The length before the append is the place that the newcomer gets.
        InitChild(newAction, actions.Length);
        actions = [.. actions, newAction];
    }

    protected override void StartLoop()
    {
        // Set before the first Begin, so that a child ending right there is counted against this
        // loop.
        _numberActionsLeft = actions.Length;
        foreach (var action in actions) action.Begin();
    }

    protected override void OnChildEnded(ABaseAction child)
    {
        _numberActionsLeft--;
        if (_numberActionsLeft <= 0) NextLoop();
    }
}
