namespace Drellix.Game.Battle.Level;

/// <summary>What only campaign levels have.</summary>
public sealed class CampaignInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindAll<LevelResourceManager>().AtStart();
    }
}
