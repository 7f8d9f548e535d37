namespace Drellix.Game.Net.Flows.Windows;

/// <summary>The server has replaced the player's record. Its button opens home anew with it.</summary>
[PopupInfo("CWReloadGameWithData", isCloseWhenTapOutside: false)]
public sealed class CWReloadGameWithDataPresenter(
    SignalBus signalBus, TimeWrapper timeWrapper, SceneDirector sceneDirector, RecordExchange records)
    : BasePopupPresenter<LeaveGameView, ReloadGameModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.OkBtn.OnClick.Add(Reload);
    }

    protected override void BindData(ReloadGameModel model) => timeWrapper.PauseFor(this);

    /// <summary>Once: a window that opens above this one and closes may have brought something to the new copy.</summary>
    public override void FirstLook()
    {
        if (Guard.Run(() => records.Replace(Model!.NwMainRecord, Model.NwBaseRecord))) records.Announce();
    }

    public override bool EscapeAction() => false;

    /// <summary>The scene ends, and with it the pause.</summary>
    void Reload() => sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
}
