/*
 * One perk in a list of choices, with two separate marks: SetSelected for the filter in force,
 * DoAnim for the button just tapped.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A perk to choose.</summary>
public sealed class ButtonFilter : BaseButton
{
    [Setting] Image _icon;
    [Setting] TextWidget _title;
    [Setting("Marks the perk that the list shows now.")] UIRect _selectObj;

    public void SetIcon(string? sprite)
    {
        // Null hides the picture and leaves the caption alone.
        _icon.Object.SetActive(sprite is not null);
        _icon.Icon = sprite;
    }

    public void SetText(string text) => _title.Text = text;

    public void SetSelected(bool isSelect) => _selectObj.Object.SetActive(isSelect);

    public override void DoAnim(bool isChoose) => Button.Chosen = isChoose;
}
