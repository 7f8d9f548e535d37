namespace Drellix.Game.UI.Garage;

/// <summary>The vehicles of the garage tab.</summary>
public sealed class CarScrollView : BaseScrollView
{
    /// <summary>Chooses a vehicle, brings it into view and offers what can be done with it.</summary>
    public void SetCurrentItem(int mapID)
    {
        Choose(mapID);
        MoveScrollViewToMapID(mapID);
        OpenMenuOf(mapID);
    }
}
