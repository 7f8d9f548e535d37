using Drellix.Game.UI.Home.Buttons;

namespace Drellix.Game.UI.Garage.Windows;

/// <summary>A perk to choose.</summary>
public sealed class ButtonFilter : BaseButton
{
    [Setting] Image _icon = null!;
    [Setting] TextWidget _title = null!;
    [Setting("Marks the perk that the list shows now.")] UIRect _selectObj = null!;

    public void SetIcon(string? sprite)
    {
        _icon.Object.SetActive(sprite is not null);
        _icon.Icon = sprite;
    }

    public void SetText(string text) => _title.Text = text;

    public void SetSelected(bool isSelect) => _selectObj.Object.SetActive(isSelect);

    public override void DoAnim(bool isChoose) => Button.Chosen = isChoose;
}
