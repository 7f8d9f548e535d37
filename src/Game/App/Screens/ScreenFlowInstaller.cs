/*
 * Registers the scene director and the screen manager with the container, then declares on its bus
 * the signals by which presenters report to the manager.
 */
namespace Drellix.Game.App.Screens;

/// <summary>What changes scenes and shows screens, for the whole run.</summary>
public sealed class ScreenFlowInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<SceneDirector>().AtStart();
        container.BindComponentAll<ScreenManager>().AtStart();
        DeclareSignals(container.Signals);
    }

    /// <summary>
    /// Needs a bus but no container, so the signals can be declared without the two bindings. The
    /// screen manager subscribes to several of these types.
    /// </summary>
    internal static void DeclareSignals(SignalBus signals)
    {
        signals.Declare<StartLoadingNewSceneSignal>();
        signals.Declare<FinishLoadingNewSceneSignal>(optional: true);
        signals.Declare<ScreenHideSignal>();
        signals.Declare<ScreenShowSignal>();
        signals.Declare<ManualInitScreenSignal>();
        signals.Declare<ScreenSelfDestroyedSignal>(optional: true);
        signals.Declare<ForceScreenEscapableSignal>();
        signals.Declare<PopupShowedSignal>();
        signals.Declare<PopupHiddenSignal>(optional: true);
        signals.Declare<PopupLeavesGroundSignal>(optional: true);
        signals.Declare<PopupBlurBgShowedSignal>();
        signals.Declare<LoadAddressableSignal>(optional: true);
    }
}
