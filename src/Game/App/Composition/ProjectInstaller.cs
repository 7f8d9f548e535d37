/*
 * Fills the project's container, partly with bindings of its own and mostly by running one
 * installer for each area of the game. DrellixGame.Prepare creates it and hands it to the world
 * before the first scene.
 */
using Drellix.Game.Sdk.SignIn;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.App.Composition;

/// <summary>What all scenes share for the whole run. Later steps may need what earlier ones bind and declare.</summary>
public sealed class ProjectInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindMethod(at => at.World.Folder);
        // Autosave, SaveWatch and ApplicationEventHelper ask for ILocalDataServices and exist from
        // the start, so the store is bound ahead of the step that binds them.
        container.BindAll<LocalDataServices>();
        container.Install(new SdkInstaller());
        container.Install(new NetworkInstaller());
        container.Install(new DataInstaller());
        container.Install(new BlueprintServicesInstaller());
        container.Install(new ScreenFlowInstaller());
        container.Install(new TimeInstaller());
        container.Install(new ApplicationEventInstaller());
        container.Install(new ProjectUIInstaller());
        container.Install(new CatalogueInstaller());
        container.Install(new PlayerTaskInstaller());
        container.Install(new SocialInstaller());
        container.Bind<IAdvertisement, PanelAds>();
        container.Install(new ShopInstaller());
        container.BindAll<InsecureAnalytic>();
        container.BindAll<ClientNotificationInit>();
    }
}
