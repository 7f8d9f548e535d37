/*
 * Runs its children by place, each begun when the one before reports its end. Run keeps the
 * current place, while a separate count of ended children decides when OnChildEnded calls
 * NextLoop. The two part ways after ForceRunActionAtIndex.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>One after the other.</summary>
public class SequenceAction : ACompositeAction
{
    [Setting] ABaseAction[] actions = [];

    /// <summary>
    /// The place of the running child, and how many have ended in this loop.
    /// </summary>
    int _currentSequenceIndex, _numberActionsEnded;

    protected override IEnumerable<ABaseAction> Children => actions;

    public void ChangeAction(int index, ABaseAction newAction)
    {
        if (index < 0 || index >= actions.Length) return;
        Replace(actions[index], newAction);
        actions[index] = newAction;
    }

    /// <summary>It comes last.</summary>
    public void AddActionRuntime(ABaseAction newAction)
    {
        InitChild(newAction, actions.Length);
        actions = [.. actions, newAction];
    }

    public void ForceRunActionAtIndex(int index)
    {
        // The running child is disposed of first, or two would run side by side.
        actions[_currentSequenceIndex].Dispose();
        Run(index);
    }

    protected override void StartLoop()
    {
        _numberActionsEnded = 0;
        Run(0);
    }

    protected override void OnChildEnded(ABaseAction child)
    {
        _numberActionsEnded++;
        // The count decides, not the place: a jump to place 2 of four, with none ended yet, gives
        // 2, 3, 0, 1 and then NextLoop.
        if (_numberActionsEnded < actions.Length) Run((_currentSequenceIndex + 1) % actions.Length);
        else NextLoop();
    }

    void Run(int index)
    {
        _currentSequenceIndex = index;
        actions[index].Begin();
    }
}
