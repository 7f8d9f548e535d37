namespace Drellix.Game.UI.Home;

/// <summary>One language to choose. It says its own name.</summary>
public sealed class LanguageBtn : Component
{
    [Setting("Shown on the present language.")] Image _bg;
    [Setting] Button _btn;
    [Setting] Label _languageName;

    string _languageCode = "";

    public Button Button => _btn;

    public void Init(string code)
    {
        _languageCode = code;
        _languageName.Text = World.Texts.NameOf(code);
    }

    /// <summary>Shows whether it is the present one.</summary>
    public void ToggleUsage()
    {
        bool isUsed = _languageCode == World.Texts.Language;
        _bg.Object.SetActive(isUsed);
        _btn.Chosen = isUsed;
    }
}
