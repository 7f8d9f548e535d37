/*
 * Begins its children together in each loop and counts their ends; the last one to end moves it on
 * to the next loop.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>All at once.</summary>
public sealed class SameTimeAction : ACompositeAction
{
    [Setting] ABaseAction[] actions = [];

    int _numberActionsEnded;

    protected override IEnumerable<ABaseAction> Children => actions;

    /// <summary>Cuts it short, with a report.</summary>
    public override void ForceEndDispose()
    {
        Dispose();
        End();
    }

    /// <summary>It starts with the next loop.</summary>
    public void AddActionRuntime(ABaseAction newAction)
    {
        // The old length is the index the new child gets in the array.
        InitChild(newAction, actions.Length);
        actions = [.. actions, newAction];
    }

    protected override void StartLoop()
    {
        // Reset before any child begins, as one may end inside Begin and must be counted.
        _numberActionsEnded = 0;
        foreach (var action in actions) action.Begin();
    }

    protected override void OnChildEnded(ABaseAction child)
    {
        _numberActionsEnded++;
        if (_numberActionsEnded >= actions.Length) NextLoop();
    }
}
