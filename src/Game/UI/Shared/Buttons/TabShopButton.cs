/*
 * Passes the look that a button group chooses on to the button, and can swap between two icons of
 * its own.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A tab of the shop.</summary>
public sealed class TabShopButton : BaseButton
{
    [Setting("While it is chosen.", Names = "Icon")] string? _chooseIcon;
    [Setting("While another one is chosen.", Names = "Icon")] string? _unChooseIcon;

    public override void SetImage(string? icon) => Button.Icon = icon;

    public override void SetBGImage(string? style) => Button.Style = style;

    public override void SetColor(Colour colour) => Button.Colour = colour;

    public override void SetColorGradient(Colour color1, Colour color2) => Button.Colour = new Paint(color1, color2);

    public override void DoAnim(bool isChoose)
    {
        // ButtonGroupManager calls this after SetImage, so the tab's own icons win over those of
        // the group. _chooseIcon alone switches the swap on; without it the icon stays as it is.
        if (_chooseIcon is not null) Button.Icon = isChoose ? _chooseIcon : _unChooseIcon;
    }
}
