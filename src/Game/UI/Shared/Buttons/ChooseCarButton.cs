/*
 * Shows a squad slot through the calls of ButtonGroupManager: style and single colours go to the
 * button, while the picture, the lock and the mark are nodes of their own, each of which may be
 * left out.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A slot of the squad.</summary>
public sealed class ChooseCarButton : BaseButton
{
    [Setting("The picture of its vehicle.")] Image? _iconImg;
    [Setting("Shown while the slot is locked.")] UIRect? _lockObject;
    [Setting("Shown while the slot waits for a vehicle.")] UIRect? _emptySlotNotify;

    public override void SetImage(string? icon)
    {
        if (_iconImg is not null) _iconImg.Icon = icon;
    }

    public override void SetBGImage(string? style) => Button.Style = style;

    public override void SetColor(Colour colour) => Button.Colour = colour;

    /// <summary>
    /// The node is the lock itself, so it is active exactly when the slot is not unlocked.
    /// </summary>
    public override void Unlock(bool isUnlock) => _lockObject?.Object.SetActive(!isUnlock);

    public override void SetNotify(bool isActive) => _emptySlotNotify?.Object.SetActive(isActive);
}
