namespace Drellix.Game.App.Signals;

// How a level goes on.

public sealed class LevelStateChangedSignal
{
    public LevelState State;
}

/// <summary>Another vehicle of the squad has taken over.</summary>
public sealed class SwapPlayerSignal
{
    /// <summary>Slots.</summary>
    public int From, To;

    /// <summary>The player did not ask for it.</summary>
    public bool IsAuto;
}
