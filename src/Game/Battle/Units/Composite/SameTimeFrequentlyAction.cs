namespace Drellix.Game.Battle.Units;

/// <summary>Actions of which no two may run at once.</summary>
public sealed class ProhibitedConnection
{
    [Setting("Places in the list of actions, of which no two may run at once.")] public int[] prohibitedList = [];
}

/// <summary>Keeps a number of its actions running: whenever one ends, another one takes its place.</summary>
public class SameTimeFrequentlyAction : ACompositeAction
{
    [Setting("How many it starts before it comes to its end; below 0 for ever.")] int actionsInOneLoop = -1;
    [Setting] List<ABaseAction> listActions = [];
    [Setting("How many run at once.")] int _numberOfActionActing = 1;
    [Setting("Chance chooses, not the order.")] bool _random;
    [Setting] ProhibitedConnection[] _prohibitedConnections = [];

    readonly HashSet<int> _currentActing = [];
    readonly List<int> _randomList = [];
    int _numberActionsRun;

    public override bool IsEndless => actionsInOneLoop < 0;

    protected override IEnumerable<ABaseAction> Children => listActions;

    /// <summary>None runs.</summary>
    protected bool IsIdle => _currentActing.Count == 0;

    /// <summary>It takes part from the next change on.</summary>
    public void Add(ABaseAction extendAction)
    {
        if (listActions.Contains(extendAction)) return;
        InitChild(extendAction, Children.Count());
        listActions.Add(extendAction);
    }

    protected override void StartLoop()
    {
        _currentActing.Clear();
        _numberActionsRun = 0;
        StartSet();
    }

    /// <summary>As many as may run at once.</summary>
    protected void StartSet()
    {
        for (int i = 0; i < Math.Min(_numberOfActionActing, listActions.Count); i++) Run(_random ? FindRandom() : i);
    }

    protected override void OnChildEnded(ABaseAction child)
    {
        int ended = listActions.IndexOf(child);
        _currentActing.Remove(ended);
        GoOn(ended);
    }

    /// <summary>Starts another one, or comes to the end.</summary>
    /// <param name="ended">The place of the one that has ended.</param>
    protected virtual void GoOn(int ended)
    {
        if (actionsInOneLoop < 0 || _numberActionsRun < actionsInOneLoop) Run(_random ? FindRandom() : (ended + 1) % listActions.Count);
        else if (IsIdle) Finish();
    }

    protected bool IsActing(ABaseAction action) => _currentActing.Contains(listActions.IndexOf(action));

    void Run(int index)
    {
        if (index < 0) return;
        _currentActing.Add(index);
        _numberActionsRun++;
        listActions[index].Begin();
    }

    /// <returns>-1 when none may run beside the others.</returns>
    int FindRandom()
    {
        _randomList.Clear();
        for (int i = 0; i < listActions.Count; i++)
            if (!IsViolated(i)) _randomList.Add(i);
        return _randomList.Count > 0 ? World.Random.Pick(_randomList) : -1;
    }

    bool IsViolated(int index) => _currentActing.Contains(index) || Array.Exists(_prohibitedConnections, connection =>
        connection.prohibitedList.Contains(index) && Array.Exists(connection.prohibitedList, _currentActing.Contains));
}
