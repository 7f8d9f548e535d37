/*
 * Writes one stat into a box, which Show also switches on again after a Hide.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>A box with one stat.</summary>
public sealed class VehicleStatInfo : Component
{
    [Setting] Label _infoTMP;

    public void Show(string info)
    {
        Object.SetActive(true);
        _infoTMP.Text = info;
    }

    public void Hide() => Object.SetActive(false);
}
