using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The page for weapon mods, by the class of damage that they are made for.</summary>
public sealed class PanelModShop : AShop
{
    /// <summary>Rows of the table that the shop sells at most.</summary>
    const int MostMods = 17;

    [Setting] AdvanceListScrollView _scrollView;

    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;
    [Inject] readonly WMLevelSkillBlueprint _wmLevelSkillBlueprint;
    [Inject] readonly WeaponModSO _weaponModSo;
    [Inject] readonly ClassIconSO _classIconSo;

    public override InfoShopModel? GetInfoProduct(ShopProduct product)
    {
        if (product is not ShopEquipmentProduct) return null;
        var mod = _wmLevelSkillBlueprint[product.ID];
        return new DataEquipmentModel { price = mod.Price, tmpName = mod.Name, visualImg = _weaponModSo.GetItemShopWithType(mod.EffectType) };
    }

    public override void ShowInfo(ShopProduct product) => _screenManager.OpenScreen<InfoModShopPresenter, InfoEquipmentModel>(
        new InfoEquipmentModel { itemType = ItemType.Mod, ID = product.ID, price = product.Price, hideButtons = false });

    protected override void OnStarted()
    {
        LoadData();
        Listen<ChangeLanguageSignal>(LoadData);
    }

    void LoadData()
    {
        var rows = new List<Data>();
        foreach (var type in Enum.GetValues<WMGunType>())
        {
            var mods = _wmLevelSkillBlueprint.Take(MostMods).Select(mod => mod.WeaponModID).Where(id => _weaponModBlueprint[id].GunType == type).ToArray();
            if (mods.Length == 0) continue;
            string name = LocalizationManager.GetTranslation(_classIconSo.GetDMGClassTermWithType(type));
            rows.Add(new DataWMTab { name = name, classIcon = _classIconSo.GetDMGClassIconWithType(type) });
            rows.AddRange(ShopRows.Of(mods, this));
        }
        _scrollView.LoadData(rows);
    }
}
