/*
 * Passes icon, style and colours straight on to the button; locking, marks and animation keep the
 * empty versions of the base class, so those calls change nothing here.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A kind of equipment.</summary>
public sealed class ChooseEquipButton : BaseButton
{
    public override void SetImage(string? icon) => Button.Icon = icon;

    public override void SetBGImage(string? style) => Button.Style = style;

    public override void SetColor(Colour colour) => Button.Colour = colour;

    public override void SetColorGradient(Colour color1, Colour color2) => Button.Colour = new Paint(color1, color2);
}
