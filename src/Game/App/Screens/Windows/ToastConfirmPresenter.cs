namespace Drellix.Game.App.Screens.Windows;

/// <summary>A message that the player confirms. However it closes, its callback gets true.</summary>
[PopupInfo("ToastConfirm", isCloseWhenTapOutside: true)]
public sealed class ToastConfirmPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<ToastConfirmView, NoticeModel>(signalBus)
{
    public override void CloseView()
    {
        if (!Answer(true)) return;
        OnCloseWindow();
        base.CloseView();
    }

    protected override void BindData(NoticeModel model)
    {
        base.BindData(model);
        View.ContentTMP.Text = model.content;
    }
}
