namespace Drellix.Game.Battle.Units;

/// <summary>Picks one action a loop. After each of them another one may run that lets the unit rest.</summary>
public abstract class APickingAction : ACompositeAction
{
    /// <summary>Draws for another option than the last one, before any will do.</summary>
    protected const int MostRedraws = 30;

    [Setting("Each runs once before any repeats.")] bool _nonDuplicateRandom;
    [Setting("None runs twice in a row.")] protected bool _nonDuplicatePrevious;
    [Setting("Runs after each action.")] ABaseAction? _coolDownAction;

    protected readonly List<int> _cachedRandomIndexs = [];
    protected int _previousIndex = -1;

    protected abstract IEnumerable<ABaseAction> Options { get; }

    protected sealed override IEnumerable<ABaseAction> Children => _coolDownAction is null ? Options : Options.Append(_coolDownAction);

    public override void Execute()
    {
        _cachedRandomIndexs.Clear();
        base.Execute();
    }

    protected sealed override void StartLoop()
    {
        if (_cachedRandomIndexs.Count == 0) _cachedRandomIndexs.AddRange(Enumerable.Range(0, Options.Count()));
        int index = Choose();
        if (_nonDuplicatePrevious) _previousIndex = index;
        Run(index);
    }

    protected sealed override void OnChildEnded(ABaseAction child)
    {
        if (_coolDownAction is not null && child != _coolDownAction) _coolDownAction.Begin();
        else
        {
            OnLoopEnd();
            NextLoop();
        }
    }

    protected virtual int Choose() => _nonDuplicateRandom ? PickFromBag() : Pick();

    /// <summary>Takes the index out of the bag.</summary>
    protected abstract int PickFromBag();

    protected abstract int Pick();

    protected abstract void Run(int index);

    protected virtual void OnLoopEnd()
    {
    }
}

/// <summary>Is picked when a draw from 0 to 99 lies in its range.</summary>
public sealed class ChanceAction
{
    [Setting] public int min;
    [Setting("The first number that no longer counts.")] public int max = 100;
    [Setting] public ABaseAction action;
}

/// <summary>Picks by ranges of chance.</summary>
public class RandomAction : APickingAction
{
    [Setting] ChanceAction[] actions = [];

    protected sealed override IEnumerable<ABaseAction> Options => actions.Select(static option => option.action);

    /// <summary>The new one takes the chance of the old one.</summary>
    public void ChangeAction(int index, ABaseAction extendAction)
    {
        if (index < 0 || index >= actions.Length) return;
        Replace(actions[index].action, extendAction);
        actions[index].action = extendAction;
    }

    protected sealed override int PickFromBag()
    {
        int place = World.Random.Range(0, _cachedRandomIndexs.Count);
        int index = _cachedRandomIndexs[place];
        _cachedRandomIndexs.RemoveAt(place);
        return index;
    }

    protected sealed override int Pick()
    {
        for (int i = 0; i < MostRedraws; i++)
        {
            int drawn = World.Random.Range(0, 100);
            for (int j = 0; j < actions.Length; j++)
                if (j != _previousIndex && drawn >= actions[j].min && drawn < actions[j].max) return j;
            if (!_nonDuplicatePrevious) return 0;
        }
        return 0;
    }

    protected sealed override void Run(int index) => actions[index].action.Begin();
}
