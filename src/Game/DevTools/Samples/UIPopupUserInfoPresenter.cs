/*
 * Writes a UserInfo into the popup's texts, one labelled line for each value, and opens
 * UIPopupInfoPresenter with a fixed text when the info button is clicked.
 */
namespace Drellix.Game.DevTools.Samples;

[PopupInfo("UIPopupUserInfo", isCloseWhenTapOutside: true)]
public sealed class UIPopupUserInfoPresenter(SignalBus signalBus, IScreenManager screenManager) : BasePopupPresenter<UIPopupUserInfoView, UserInfo>(signalBus)
{
    /// <summary>How often it was filled since the scene began.</summary>
    int _sampleCounter;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnInfo.OnClick.Add(OpenInfo);
    }

    protected override void BindData(UserInfo model)
    {
        // Kept in the presenter and not in the model, so the count goes on rising when the same
        // user is shown again by this presenter.
        _sampleCounter++;
        View.TxtCounter.Text = $"Counter: {_sampleCounter}";
        View.TxtName.Text = $"Name: {model.Name}";
        View.TxtSex.Text = $"Sex: {(model.IsFemale ? "Female" : "Male")}";
        View.TxtAge.Text = $"Age: {model.Age}";
        View.TxtAddress.Text = $"Address: {model.Address}";
    }

    void OpenInfo() => screenManager.OpenScreen<UIPopupInfoPresenter, string>("User Info");
}
