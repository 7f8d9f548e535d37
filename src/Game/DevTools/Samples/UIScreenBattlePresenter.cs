/*
 * Offers two buttons that open the sample popups, one with a plain string and one with a UserInfo.
 * BattleSceneInstaller sets it up by hand instead of through OpenScreen, which is why OnViewReady
 * ends by opening the view.
 */
namespace Drellix.Game.DevTools.Samples;

/// <summary>Stands in the scene from the start and opens itself.</summary>
[ScreenInfo("UIScreenBattle")]
public sealed class UIScreenBattlePresenter(SignalBus signalBus, IScreenManager screenManager) : BaseScreenPresenter<UIScreenBattleView>(signalBus)
{
    public override void BindData() => View.TxtScreenInfo.Text = "The Screen Battle View";

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnInfo.OnClick.Add(OpenInfo);
        View.BtnUserInfo.OnClick.Add(OpenUserInfo);
        // Comes last, so the buttons already have their handlers when the view opens.
        OpenView();
    }

    void OpenInfo() => screenManager.OpenScreen<UIPopupInfoPresenter, string>("This is info popup");

    void OpenUserInfo()
    {
        var user = new UserInfo { Name = "Leilani", IsFemale = true, Age = 20, Address = "Honolulu, Hawaii" };
        screenManager.OpenScreen<UIPopupUserInfoPresenter, UserInfo>(user);
    }
}
