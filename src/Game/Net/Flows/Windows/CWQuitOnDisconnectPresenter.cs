namespace Drellix.Game.Net.Flows.Windows;

/// <summary>The server has closed the game for this player. Time stands still until he leaves.</summary>
[PopupInfo("CWQuitOnDisconnect", isCloseWhenTapOutside: false)]
public sealed class CWQuitOnDisconnectPresenter(SignalBus signalBus, World world, TimeWrapper timeWrapper) : BasePopupPresenter<LeaveGameView>(signalBus)
{
    public override void BindData()
    {
        timeWrapper.PauseFor(this);
        // The term is a question.
        View.OkBtn.Text = ScriptLocalization.exit_drellix[..^1];
    }

    public override void CloseView()
    {
        timeWrapper.UnpauseFor(this);
        base.CloseView();
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.OkBtn.OnClick.Add(world.Quit);
    }
}
