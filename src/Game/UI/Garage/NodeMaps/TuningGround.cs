namespace Drellix.Game.UI.Garage;

/// <summary>The ground below some nodes of a tuning map.</summary>
public sealed class TuningGround : Component
{
    [Setting("Without it there is no ground either.")] TuningNode _node;

    public void Refresh() => Object.SetActive(_node.Node is not null);
}
