using Drellix.Game.UI.Home.Buttons;

namespace Drellix.Game.UI.Garage.Windows;

/// <summary>A perk to choose.</summary>
public sealed class ButtonFilter : BaseButton
{
    [Setting] Image _icon = null!;
    [Setting] TextWidget _title = null!;

    public void Show(string title, string? icon)
    {
        _title.Text = title;
        _icon.Icon = icon;
    }

    public override void DoAnim(bool isChoose) => Button.Chosen = isChoose;
}
