/*
 * Begin ties a spare or new record to its owner and work and adds it to the world's waits. Resume
 * and Drop hand the record back for another use, so each use may end only once.
 */
namespace Drellix.Engine.Timing;

/// <summary>Work that a component put off. Its record is used again, so that putting off leaves no garbage.</summary>
sealed class LaterWork(Stack<LaterWork> spare) : IWaiter
{
    Component? _owner;
    Action? _work;
    int _spell;

    /// <summary>
    /// Work noted under an earlier spell no longer counts, even if its owner is on.
    /// </summary>
    public bool IsWaiting => _owner is { IsOn: true, IsGone: false } && _owner.Spell == _spell;

    public bool IsOnField => _owner is { IsOnField: true };

    public static void Begin(Component owner, in Wait wait, Action work)
    {
        if (!owner.IsOn)
        {
            Log.Warning($"{owner} is not on, so it puts nothing off.");
            return;
        }
        if (wait.IsOver)
        {
            work();
            return;
        }
        var spare = owner.World.Waits.SpareWork;
        if (!spare.TryPop(out var later)) later = new LaterWork(spare);
        later._owner = owner;
        later._work = work;
        later._spell = owner.Spell;
        owner.World.Waits.Add(wait, later);
    }

    public void Resume(double due, Exception? error)
    {
        var owner = _owner!;
        var work = _work!;
        // Clears the fields, hence the copies above. The record is spare again before the work
        // runs, so work that puts off more can take it.
        Drop();
        if (error is not null)
        {
            Log.Error(error, owner);
            return;
        }
        try
        {
            work();
        }
        catch (Exception thrown)
        {
            Log.Error(thrown, owner);
        }
    }

    public void Drop()
    {
        _owner = null;
        _work = null;
        spare.Push(this);
    }
}
