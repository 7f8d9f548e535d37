namespace Drellix.Game.Battle.Level;

/// <summary>Gives each scripted actor the rule by which it chooses its target in this mode.</summary>
public interface IProcessorInstaller
{
    /// <param name="container">Of the actor.</param>
    void InstallProcessor(Container container);
}
