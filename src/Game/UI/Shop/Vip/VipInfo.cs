/*
 * Shows a formatted text and an icon, both of which VipCellView sets anew whenever it reuses the
 * line.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>One thing that a VIP level gives.</summary>
public sealed class VipInfo : Component
{
    [Setting] Image _icon;
    [Setting] TextWidget _desTMP;
    [Setting("Of what makes the squad stronger.", Names = "Icon")] Dictionary<BuffType, string> _squadIcons = [];

    [Inject] readonly GameBuffSO _gameBuffSo;

    /// <summary>
    /// The text is itself the format: "+{0}%" with 5 gives "+5%".
    /// </summary>
    public void SetText(string text, float value) => _desTMP.Text = string.Format(Figures.Culture, text, value);

    /// <summary>
    /// A type without an icon clears the one from the line's last use.
    /// </summary>
    public void SetType(BuffType type) => _icon.Icon = _squadIcons.GetValueOrDefault(type);

    public void SetType(GameBuffType type) => _icon.Icon = _gameBuffSo.Icons.GetValueOrDefault(type);
}
