namespace Drellix.Game.UI.Garage;

public enum NodeStates
{
    Locked = 0,

    /// <summary>Unlocked.</summary>
    Visited = 1,

    /// <summary>Can be unlocked now.</summary>
    Attainable = 2,
}
