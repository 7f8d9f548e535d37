/*
 * Gives UILanguageSelectPresenter the language codes and their buttons.
 */
namespace Drellix.Game.UI.Home;

public sealed class UILanguageSelectView : BaseView
{
    [Setting] public Button BtnClose { get; private set; }
    [Setting("Folders of content/texts, one for each button.")] string[] _languages = [];

    LanguageBtn[]? _languageBtns;

    public IReadOnlyList<string> Languages => _languages;

    /// <summary>
    /// Searched for once, hidden ones too; their order must match that of the codes.
    /// </summary>
    public IReadOnlyList<LanguageBtn> LanguageBtns => _languageBtns ??= [.. Object.GetAllBelow<LanguageBtn>(withInactive: true)];
}
