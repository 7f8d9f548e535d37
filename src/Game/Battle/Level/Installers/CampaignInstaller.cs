namespace Drellix.Game.Battle.Level;

/// <summary>What falls in campaign levels and missions, but not in test drives.</summary>
public sealed class CampaignInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindAll<LevelResourceManager>().AtStart();
    }
}
