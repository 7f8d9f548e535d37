namespace Drellix.Game.UI.Garage;

/// <summary>
/// The sheet below some nodes of a tuning map. The vehicle in its middle is a drawing until the player can reach the first of them.
/// </summary>
public sealed class TuningGround : Component
{
    [Setting("Without it there is no ground either.")] TuningNode _node;
    [Setting("Shows the vehicle.")] Image _vehicle;
    [Setting("Of the vehicle once it is reached.", Names = "Style")] string _reachedStyle = "";
    [Setting("Of the vehicle that is still a drawing.", Names = "Style")] string _aheadStyle = "";

    public void Refresh()
    {
        Object.SetActive(_node.Node is not null);
        _vehicle.Style = _node.CheckLocked() ? _aheadStyle : _reachedStyle;
    }

    /// <param name="picture">The vehicle; null for none.</param>
    public void Draw(object? picture) => _vehicle.Picture = picture;

    public void Celebrate() => _vehicle.Transform.PunchOnce(0.12f, 0.4f);
}
