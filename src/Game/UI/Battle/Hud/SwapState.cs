namespace Drellix.Game.UI.Battle;

/// <summary>What the card of a vehicle allows.</summary>
public enum SwapState
{
    /// <summary>The last swap was just now.</summary>
    Unavailable = 0,
    Available = 1,
    /// <summary>The vehicle on the field.</summary>
    Active = 2,
    /// <summary>Lost.</summary>
    Disable = 3,
    /// <summary>Something holds the vehicle on the field.</summary>
    TemporaryShut = 4,
}
