namespace Drellix.Rascal.Promises;

/// <summary>Something that holds whatever the player does. A new one is a class in this folder; nothing else names it.</summary>
abstract class APromise
{
    /// <summary>A run of the game has begun, whose first scene is still to be opened.</summary>
    public virtual void Begin(Career career)
    {
    }

    /// <summary>Its first scene has opened, so that the signals of the whole run are known.</summary>
    public virtual void Listen(SignalBus signals)
    {
    }

    /// <summary>After each step. Gives what is wrong, if anything is.</summary>
    public abstract string? Ask(Career career);
}
