namespace Drellix.Game.UI.Garage;

public sealed class SlotModel
{
    /// <summary>The slot of the squad whose vehicle is fitted.</summary>
    public int slot;
}
