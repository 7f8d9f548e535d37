namespace Drellix.Game.DevTools.Panels;

/// <summary>A page of tools, with the player, the tables and all screens at hand.</summary>
public sealed class ToolInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        EnsureLoaded(container);
    }
}
