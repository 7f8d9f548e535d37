/*
 * Looks up the pair of icons for a kind of improvement and shows the small one only where there is
 * one.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>What an improvement concerns, and in its corner how.</summary>
public sealed class IconWithSubIcon : Component
{
    [Setting] Image _mainIcon;
    [Setting] Image _subIcon;
    [Setting("Lies below the small one and is hidden with it.")] UIRect? _subPlate;

    [Inject] readonly SupplementSO _iconSO;

    public void Setup(SupplementItemType type)
    {
        // May be null; then both images are left without an icon and the corner is hidden.
        var icon = _iconSO.GetIcon(type);
        _mainIcon.Icon = icon?.MainIcon;
        _subIcon.Icon = icon?.SubIcon;
        (_subPlate ?? _subIcon.Rect).Object.SetActive(!string.IsNullOrEmpty(icon?.SubIcon));
    }
}
