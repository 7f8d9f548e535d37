namespace Drellix.Game.UI.Shared;

/// <summary>
/// A short message, or a question with two answers. A question that closes without an answer counts as No.
/// </summary>
[PopupInfo("ToastCW", isCloseWhenTapOutside: true)]
public sealed class ToastCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<ToastCWView, ConfirmWindowBaseModel>(signalBus)
{
    /// <summary>Height of the panel in canvas units.</summary>
    const float MessageHeight = 480, QuestionHeight = 700;

    public override void CloseView()
    {
        if (Answer(false)) base.CloseView();
    }

    protected override void BindData(ConfirmWindowBaseModel model)
    {
        base.BindData(model);
        View.ButtonGroup.Object.SetActive(!model.hideButtons);
        View.BgTrans.Height = model.hideButtons ? MessageHeight : QuestionHeight;
    }
}
