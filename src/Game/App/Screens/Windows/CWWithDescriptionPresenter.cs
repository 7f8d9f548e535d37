namespace Drellix.Game.App.Screens.Windows;

/// <summary>A question with an explanation. However it closes, there is one answer; closing it otherwise is a No.</summary>
[PopupInfo("CWWithDescription", isCloseWhenTapOutside: true)]
public sealed class CWWithDescriptionPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<CWWithDescriptionView, CWWithDescriptionModel>(signalBus)
{
    public override void CloseView()
    {
        if (Answer(false)) base.CloseView();
    }

    protected override void BindData(CWWithDescriptionModel model)
    {
        base.BindData(model);
        View.TmpDescription.Text = model.description;
        View.BtnYes!.Text = model.yesTMP.Length > 0 ? model.yesTMP : ScriptLocalization.yes;
        View.BtnNo!.Text = model.noTMP.Length > 0 ? model.noTMP : ScriptLocalization.no;
        View.BtnYes.Style = View.StyleOfYes(model.negativeBtn);
    }
}
