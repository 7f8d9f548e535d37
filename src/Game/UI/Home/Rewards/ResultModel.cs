namespace Drellix.Game.UI.Home;

/// <summary>What the player has got.</summary>
public sealed class ResultModel
{
    public ResourceRecord[] resources = [];
}
