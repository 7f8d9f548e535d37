namespace Drellix.Game.Battle.Squad;

// How vehicles of the squad come and go.

/// <summary>Another vehicle is about to take over.</summary>
public sealed class BeforeSwapPlayerSignal;

/// <summary>Another vehicle of the squad has taken over.</summary>
public sealed class SwapPlayerSignal
{
    /// <summary>Slots.</summary>
    public int From, To;

    /// <summary>The player did not ask for it.</summary>
    public bool IsAuto;

    /// <summary>Fills it anew, for those who fire the same one again and again.</summary>
    public void Change(int from, int to, bool isAuto)
    {
        From = from;
        To = to;
        IsAuto = isAuto;
    }
}

/// <summary>A vehicle has taken the place of one that was lost.</summary>
public sealed class PlayerRespawnSignal;

/// <summary>No vehicle is left.</summary>
public sealed class PlayerNoMoreSignal;

public sealed class PlayerReviveSignal
{
    public int Slot;
}

public sealed class RammedEnemySignal;
