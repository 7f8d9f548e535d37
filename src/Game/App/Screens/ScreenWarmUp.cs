using Drellix.Game.UI.Shared;

namespace Drellix.Game.App.Screens;

/// <summary>
/// Opens a popup long before the player does: in a world of its own on another thread, while the loading screen shows. The
/// code that popups need is compiled then, which takes longer than a frame.
/// </summary>
public static class ScreenWarmUp
{
    public static void Start(World world)
    {
        var (index, classes) = (world.Content.Index, world.Content.Classes);
        Task.Run(() => Run(index, classes)).Forget(nameof(ScreenWarmUp));
    }

    static void Run(ContentIndex index, ClassRegistry classes)
    {
        using var trial = new World();
        trial.UseContent(index, classes);
        trial.Scenes.Open("Trial");
        var project = trial.Project;
        ScreenFlowInstaller.DeclareSignals(project.Signals);
        project.Signals.Declare<AdsWatchSignal>();
        project.BindComponentAll<ScreenManager>();
        project.Install(new CatalogueInstaller());

        var screens = project.Resolve<IScreenManager>();
        var canvas = trial.Content.Make("ScreenCanvas")!.Get<RootUICanvas>()!;
        (screens.CurrentRootScreen, screens.CurrentHiddenRoot, screens.Instantiator) = (canvas.RootUIShowTransform, canvas.RootUIClosedTransform, project);
        screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel { title = "Title", content = "Content" });
        project.Resolve<ResourceIconSO>();
        trial.Loop.Frames(4);
        screens.CloseCurrentScreen();
        trial.Loop.Frames(2);
    }
}
