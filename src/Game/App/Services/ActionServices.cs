namespace Drellix.Game.App.Services;

/// <summary>Numbers the actions of a script, so that each one knows its own children.</summary>
public static class ActionServices
{
    /// <summary>The most children that an action can have.</summary>
    public const int ACTION_CAPACITY = 15;

    public static long NextActionGenerationID(long parentID, int index) => (parentID + 1) * ACTION_CAPACITY + index;

    /// <summary>True for a child, not for deeper ones.</summary>
    public static bool IsNextActionGeneration(long actionID, long parentID) => parentID >= 0 && actionID / ACTION_CAPACITY == parentID + 1;
}
