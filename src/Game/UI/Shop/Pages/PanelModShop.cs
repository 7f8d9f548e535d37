/*
 * Lists weapon mods under a heading for each gun type and tells each card what to show. LoadData
 * makes the rows when the page starts and when the language changes, while GetInfoProduct fills a
 * card from its ID. A tap opens the info screen for mods.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for weapon mods, by the class of damage that they are made for.</summary>
public sealed class PanelModShop : AShop
{
    /// <summary>Rows of the table that the shop sells at most.</summary>
    const int MostMods = 17;

    const int ModsInRow = 4;

    /// <summary>
    /// Indexed by the number of the gun type, so it needs an entry for each type that has mods on
    /// sale.
    /// </summary>
    [Setting("Of the cards, by class of damage.", Names = "Style")] string[] _looks = [];
    [Setting] AdvanceListScrollView _scrollView;

    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;
    [Inject] readonly WMLevelSkillBlueprint _wmLevelSkillBlueprint;
    [Inject] readonly WeaponModSO _weaponModSo;
    [Inject] readonly ClassIconSO _classIconSo;

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        if (product is not ShopEquipmentProduct card) return null;
        // The product ID is a WeaponModID and is used as the key in both tables: one gives name,
        // effect and price, the other the gun type.
        var mod = _wmLevelSkillBlueprint[product.ID];
        var type = _weaponModBlueprint[product.ID].GunType;
        return new DataEquipmentModel
        {
            tmpName = mod.Name,
            visualImg = _weaponModSo.GetItemShopWithType(mod.EffectType),
            bgImg = _looks[(int)type],
            classImg = _classIconSo.GetDMGClassIconWithType(type),
            ability = card.TellsAbility ? _wmLevelSkillBlueprint.GetDescription(product.ID, 0) : "",
            owned = _userRecordManager.GetMods().Count(owned => owned.ID == product.ID),
            price = mod.Price,
        };
    }

    public override void ShowInfo(ShopProduct product) => _screenManager.OpenScreen<InfoModShopPresenter, InfoEquipmentModel>(
        new InfoEquipmentModel { itemType = ItemType.Mod, ID = product.ID, price = product.Price, hideButtons = false });

    protected override void OnStarted()
    {
        LoadData();
        Listen<ChangeLanguageSignal>(LoadData);
        // Only the owned counts can differ after an inventory change, so the rows are not built
        // again.
        Listen<UpdateInventoryItemSignal>(_scrollView.RefreshActiveCellView);
    }

    void LoadData()
    {
        var rows = new List<Data>();
        // The groups follow the numeric order of the enum, so new values there can move the
        // headings.
        foreach (var type in Enum.GetValues<WMGunType>())
        {
            // The limit counts rows of the whole table, not of each type, and comes before the
            // filter. Prices of 50, 200 and 100 within a type give 200, 100, 50, so the dearest
            // mod gets the large card.
            int[] mods = [.. _wmLevelSkillBlueprint.Take(MostMods).Where(mod => _weaponModBlueprint[mod.WeaponModID].GunType == type)
                .OrderByDescending(mod => mod.Price.Amount).Select(mod => mod.WeaponModID)];
            // A type without mods gets no heading.
            if (mods.Length == 0) continue;
            // The name is translated here and stored in the row, which is why a change of language
            // has to load the rows again.
            string name = LocalizationManager.GetTranslation(_classIconSo.GetDMGClassTermWithType(type));
            rows.Add(new DataWMTab { name = name, classIcon = _classIconSo.GetDMGClassIconWithType(type) });
            rows.AddRange(ShopRows.WithBestFirst(mods, this, best: 1, ModsInRow));
        }
        _scrollView.LoadData(rows);
    }
}
