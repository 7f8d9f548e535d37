using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A caption above what the player has of the resource and what the upgrade needs.</summary>
public sealed class UpgradeButton2 : BaseUpgradeButton
{
    /// <summary>In place of a price. The looks of the game hide it along with the picture of the resource.</summary>
    const string Unknown = "???";

    [Setting("The picture of the resource.")] Image _iconImage;
    [Setting("Colour of what the player has when it is too little.")] string _missing = "#FA5151";
    [Setting("Colour of what the player has when it is enough.")] string _enough = "#85BC61";
    [Setting("Of the caption.", Names = "Term")] string _term = "upgrade";
    [Setting("Of the caption above a price.", Names = "Style")] string _captionStyle = "";
    [Setting("Of a word that stands alone.", Names = "Style")] string _wordStyle = "";

    [Inject] readonly ResourceIconSO _iconSo = null!;

    public override void SetText(string text, bool isNumber)
    {
        ShowPrice(isNumber);
        (_text.Text, _textNumber.Text) = isNumber ? (LocalizationManager.GetTranslation(_term), text) : (text, Unknown);
    }

    public override void SetText(int require, int resource)
    {
        SetUpgradable(resource >= require);
        ShowPrice(true);
        _text.Text = LocalizationManager.GetTranslation(_term);
        string colour = resource < require ? _missing : _enough;
        _textNumber.Text = $"<color={colour}>{UIServices.ConvertCurrency(resource, false)}</color>/{UIServices.ConvertCurrency(require, false)}";
    }

    public override void SetUpgradable(bool canUpgrade) => SetGrayColor(canUpgrade);

    public override void SetResourceIcon(ResourceType type, int itemID)
    {
        ShowPrice(true);
        _iconImage.Icon = _iconSo.GetResourceIcon(type, itemID);
    }

    /// <summary>It still says what is finished: a screen may have two such buttons.</summary>
    protected override void WriteMax()
    {
        SetText(ScriptLocalization.max, true);
        _iconImage.Icon = "check";
    }

    void ShowPrice(bool isShown)
    {
        _iconImage.Object.SetActive(isShown);
        _iconImg?.Object.SetActive(isShown);
        _text.Style = isShown ? _captionStyle : _wordStyle;
    }
}
