/*
 * Runs child actions in loops, while subclasses decide which child starts and what follows its
 * end. Execute subscribes to end signals and calls StartLoop; each end of a child reaches
 * OnChildEnded, from where a subclass can call NextLoop or Finish. Children are recognised by IDs
 * derived from this action's own, so Init must number them before anything runs.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Holds further actions and runs them by a rule of its own. It hears only of the ends of its own children.</summary>
public abstract class ACompositeAction : ABaseAction, IChecked
{
    [Setting("Below 0 for ever.")] protected int loopTimes = -1;

    readonly List<ABaseAction> _replaced = [];
    int _loopCounter;
    bool _isListening;

    public override bool IsEndless => loopTimes < 0;

    protected abstract IEnumerable<ABaseAction> Children { get; }

    public virtual IEnumerable<string> Check()
    {
        int count = Children.Count();
        if (count > ActionServices.ACTION_CAPACITY) yield return $"it has {count} actions; one action counts {ActionServices.ACTION_CAPACITY} at most.";
        if (count == 0) yield return "it has no actions, so it would never end.";
    }

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        int index = 0;
        foreach (var child in Children) InitChild(child, index++);
    }

    public override void Execute()
    {
        base.Execute();
        _loopCounter = 0;
        // Guarded, so that a second Execute without a Finish or Dispose between does not subscribe
        // twice.
        if (!_isListening) _signal.Subscribe<ActionEndSignal>(OnEndAction);
        _isListening = true;
        StartLoop();
    }

    public override void Dispose()
    {
        StopChildren();
        base.Dispose();
    }

    protected void InitChild(ABaseAction child, int index) => child.Init(ActionServices.NextActionGenerationID(ID, index), _signal);

    /// <summary>The new child takes the number of the old one, which goes on if it runs.</summary>
    protected void Replace(ABaseAction old, ABaseAction child)
    {
        child.Init(old.ID, _signal);
        // Children may no longer list the old action, so it is kept here for StopChildren to
        // dispose. Sharing the ID, its end still counts as that of a child.
        _replaced.Add(old);
    }

    protected abstract void StartLoop();

    protected abstract void OnChildEnded(ABaseAction child);

    protected void NextLoop()
    {
        // Counted before the test: 3 gives three loops, and 0 gives one, just like 1.
        _loopCounter++;
        if (loopTimes < 0 || _loopCounter < loopTimes) StartLoop();
        else Finish();
    }

    protected void Finish()
    {
        StopChildren();
        End();
    }

    void StopChildren()
    {
        // Stops listening first, so that an end signalled during disposal cannot start another
        // child.
        if (_isListening) _signal.Unsubscribe<ActionEndSignal>(OnEndAction);
        _isListening = false;
        foreach (var child in Children) child.Dispose();
        foreach (var old in _replaced) old.Dispose();
        _replaced.Clear();
    }

    void OnEndAction(ActionEndSignal signal)
    {
        if (ActionServices.IsNextActionGeneration(signal.action.ID, ID)) OnChildEnded(signal.action);
    }
}
