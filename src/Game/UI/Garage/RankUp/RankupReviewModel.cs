namespace Drellix.Game.UI.Garage;

/// <summary>A vehicle that has reached its next star.</summary>
public sealed class RankupReviewModel : ConfirmWindowBaseModel
{
    public int VehicleID;
    public int PrePower;
    public int CurrentPower;

    /// <summary>The passive that this level opens; -1 for none.</summary>
    public int UnlockedPassiveID = -1;
}
