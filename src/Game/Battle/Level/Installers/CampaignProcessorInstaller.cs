namespace Drellix.Game.Battle.Level;

/// <summary>The player is the only target.</summary>
public sealed class CampaignProcessorInstaller : IProcessorInstaller
{
    public void InstallProcessor(Container container) => container.Bind<IModeTargetProcessor, CampaignModeProcessor>().AtStart();
}
