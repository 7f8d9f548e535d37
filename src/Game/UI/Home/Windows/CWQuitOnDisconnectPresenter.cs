namespace Drellix.Game.UI.Home.Windows;

/// <summary>The server has closed the game for this player. Time stands still until he leaves.</summary>
[PopupInfo("CWQuitOnDisconnect", isCloseWhenTapOutside: false)]
public sealed class CWQuitOnDisconnectPresenter(SignalBus signalBus, World world) : BasePopupPresenter<LeaveGameView>(signalBus)
{
    public override void BindData()
    {
        world.Time.Scale = 0;
        View.OkBtn.OnClick.RemoveAll();
        View.OkBtn.OnClick.Add(world.Quit);
        // The term is a question.
        View.OkBtn.Text = ScriptLocalization.exit_drellix[..^1];
    }

    public override bool EscapeAction() => false;

    public override void Dispose()
    {
        world.Time.Scale = 1;
        View.OkBtn.OnClick.RemoveAll();
        base.Dispose();
    }
}
