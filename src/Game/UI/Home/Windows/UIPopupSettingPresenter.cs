/*
 * Fills in the version when the window is bound, and wires the buttons once the view is ready: one
 * closes the window, the other opens the choice of language.
 */
namespace Drellix.Game.UI.Home;

/// <summary>The player's options. The controls themselves read and change them.</summary>
[PopupInfo("UIPopupSetting", isCloseWhenTapOutside: true)]
public sealed class UIPopupSettingPresenter(SignalBus signalBus, IScreenManager screenManager) : BasePopupPresenter<UIPopupSetting>(signalBus)
{
    public override void BindData() => View.Version.Text = $"v.{typeof(UIPopupSettingPresenter).Assembly.GetName().Version?.ToString(3)}";

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
        View.LanguageBtn.OnClick.Add(() => screenManager.OpenScreen<UILanguageSelectPresenter>());
    }
}
