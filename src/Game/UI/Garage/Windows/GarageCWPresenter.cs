namespace Drellix.Game.UI.Garage;

/// <summary>Asks before a vehicle leaves the squad. Closing it is no answer.</summary>
[PopupInfo("GarageCW", isCloseWhenTapOutside: true)]
public sealed class GarageCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<GarageCWView, GarageCWModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn?.OnClick.Add(ClosePopUpManually);
    }

    protected override void BindData(GarageCWModel model)
    {
        base.BindData(model);
        View.TmpContent.Object.SetActive(model.tmpContent.Length > 0);
        View.TmpContent.Text = model.tmpContent;
        View.VisualImg.Object.SetActive(model.visualImg is not null);
        View.VisualImg.Icon = model.visualImg;
    }
}

public sealed class GarageCWView : ConfirmWindowBaseView
{
    [Setting] Button? _closeBtn;
    [Setting] TextWidget _tmpContent;
    [Setting] Image _visualImg;

    public Button? CloseBtn => _closeBtn;

    public TextWidget TmpContent => _tmpContent;

    public Image VisualImg => _visualImg;
}
