/*
 * Offers one button for each language and marks the present one. A click sets the new language,
 * fires ChangeLanguageSignal and moves the mark; the window stays open.
 */
namespace Drellix.Game.UI.Home;

/// <summary>Changes the language of the whole game.</summary>
[PopupInfo("UILanguageSelect", isCloseWhenTapOutside: true)]
public sealed class UILanguageSelectPresenter(SignalBus signalBus) : BasePopupPresenter<UILanguageSelectView>(signalBus)
{
    public override void BindData() => ShowUsage();

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnClose.OnClick.Add(CloseView);
        // Languages and buttons are paired by index. There must be at least as many buttons as
        // languages, or the lookup fails.
        for (int i = 0; i < View.Languages.Count; i++)
        {
            string code = View.Languages[i];
            var button = View.LanguageBtns[i];
            button.Init(code);
            button.Button.OnClick.Add(() => OnClick_ChangeLanguage(code));
        }
    }

    void OnClick_ChangeLanguage(string code)
    {
        if (code == View.World.Texts.Language) return;
        // Set before the signal is fired, so that listeners already find the new language.
        LocalizationManager.CurrentLanguageCode = code;
        SignalBus.Fire(new ChangeLanguageSignal());
        ShowUsage();
    }

    void ShowUsage()
    {
        foreach (var button in View.LanguageBtns) button.ToggleUsage();
    }
}
