namespace Drellix.Game.UI.Garage.Lists;

/// <summary>The vehicles of the garage tab.</summary>
public sealed class CarScrollView : BaseScrollView
{
    /// <summary>Chooses a vehicle and brings it into view.</summary>
    public void SetCurrentItem(int mapID)
    {
        Choose(mapID);
        MoveScrollViewToMapID(mapID);
    }
}
