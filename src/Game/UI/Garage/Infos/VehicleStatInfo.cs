namespace Drellix.Game.UI.Garage.Infos;

/// <summary>A box with one stat.</summary>
public sealed class VehicleStatInfo : Component
{
    [Setting] Label _infoTMP = null!;

    public void Show(string info)
    {
        Object.SetActive(true);
        _infoTMP.Text = info;
    }

    public void Hide() => Object.SetActive(false);
}
