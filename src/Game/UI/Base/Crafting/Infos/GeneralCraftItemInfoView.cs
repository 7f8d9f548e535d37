/*
 * Fills the card of a drone or weapon from a CraftPreview, which hides the difference between the
 * two. It shows the item as it is when new, at its first level and lowest rank.
 */
using System.Globalization;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Name, picture and strength of a drone or weapon.</summary>
public sealed class GeneralCraftItemInfoView : Component
{
    [Setting("Takes the frame of its rank.")] Widget? _rankBG;
    [Setting] Image _iconItem;
    [Setting] TextWidget _nameItemTMP;
    [Setting] TextWidget _levelItemTMP;
    [Setting] TextWidget _dpsTMP;

    [Inject] readonly ResourceIconSO _itemsIconSO;
    [Inject] readonly ItemBGSO _itemBgSO;

    public void SetData(int id, ItemType type, CraftPreview info)
    {
        var (least, most) = info.CalculateDPSRange(id, 0);
        _nameItemTMP.Text = info.GetName(id);
        _iconItem.Icon = _itemsIconSO.GetItemIcon(type, id);
        _rankBG?.Style = _itemBgSO.GetItemBGInfoWithStar(0);
        // Levels count from zero inside and from one on the card: a highest level of 9 reads
        // "1/10".
        _levelItemTMP.Text = $"{ScriptLocalization.level} 1/{info.GetMaxLevel(id) + 1}";
        // The casts cut the fraction off, so 12.9 and 20.2 read "12 - 20 DPS".
        _dpsTMP.Text = string.Create(CultureInfo.InvariantCulture, $"{(int)least} - {(int)most} DPS");
    }
}
