namespace Drellix.Game.Battle.Level;

/// <summary>Units attack the factory, and the player when provoked.</summary>
public sealed class DefenseProcessorInstaller : IProcessorInstaller
{
    public void InstallProcessor(Container container) => container.Bind<IModeTargetProcessor, DefenseModeProcessor>().AtStart();
}
