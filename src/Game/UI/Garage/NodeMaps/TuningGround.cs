namespace Drellix.Game.UI.Garage;

/// <summary>
/// The sheet below some nodes of a tuning map. The vehicle in its middle is a drawing until the first node is open, or the player looks at this sheet.
/// </summary>
public sealed class TuningGround : Component
{
    [Setting("The first one on it. Without it there is no ground either.")] TuningNode _node;
    [Setting("Shows the vehicle.")] Image _vehicle;
    [Setting("Of the vehicle on a sheet with an open node, and on the one that the player looks at.", Names = "Style")] string _litStyle = "";
    [Setting("Of the vehicle on the others.", Names = "Style")] string _drawnStyle = "";

    public void Refresh() => Object.SetActive(_node.Node is not null);

    public void Light(bool isLit) => _vehicle.Style = isLit || _node.CheckUnlocked() ? _litStyle : _drawnStyle;

    /// <param name="picture">The vehicle; null for none.</param>
    public void Draw(object? picture) => _vehicle.Picture = picture;

    public void Celebrate() => _vehicle.Transform.PunchOnce(0.12f, 0.4f);
}
