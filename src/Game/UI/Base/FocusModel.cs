namespace Drellix.Game.UI.Base;

/// <summary>What a screen of the base shows first.</summary>
public sealed class FocusModel
{
    /// <summary>-1 for nothing special.</summary>
    public int ID = -1;

    public ItemType tab = ItemType.Car;
}
