namespace Drellix.Game.UI.Garage;

/// <summary>The vehicle that a window is about.</summary>
public sealed class InfoCarModel : ConfirmWindowBaseModel
{
    public int vehicleID;

    /// <summary>The slot of the squad that the player looks at.</summary>
    public int currentSlot;
}
