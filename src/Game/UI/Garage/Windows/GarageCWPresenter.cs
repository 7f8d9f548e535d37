/*
 * A question with an optional text and an optional picture, filled from the model at each binding,
 * while the base class handles the answers.
 */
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
        // Both parts are switched at each binding, on as well as off, since the view may still
        // show the state of an earlier model. An empty text or a null picture hides its widget.
        View.TmpContent.Object.SetActive(model.tmpContent.Length > 0);
        View.TmpContent.Text = model.tmpContent;
        View.VisualImg.Object.SetActive(model.visualImg is not null);
        View.VisualImg.Icon = model.visualImg;
    }
}

public sealed class GarageCWView : ConfirmWindowBaseView
{
    [Setting] public Button? CloseBtn { get; private set; }
    [Setting] public TextWidget TmpContent { get; private set; }
    [Setting] public Image VisualImg { get; private set; }
}
