namespace Drellix.Game.UI.Garage;

/// <summary>Lets an image show the vehicle that stands in the garage. It turns with the finger, too.</summary>
public sealed class VehiclePortrait : Component
{
    [Setting] Image _picture;

    protected override void OnEnabled()
    {
        if (GarageViewer.Exists) _picture.Picture = GarageViewer.Instance.GetVisual();
    }
}
