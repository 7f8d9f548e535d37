/*
 * Fills the purchase popup for one weapon mod, while ItemShopPresenter handles price and payment.
 * Show gathers its texts and pictures by id from three blueprints, so the id needs an entry in
 * each of them. The gun type then decides the look of the card, the class icon and the class name
 * together.
 */
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Sells a weapon mod.</summary>
[PopupInfo("InfoModShop", isCloseWhenTapOutside: true)]
public sealed class InfoModShopPresenter(
    SignalBus signalBus, Till till, ReceiveResourceManager receiver, WeaponModBlueprint weaponModBlueprint, WMLevelSkillBlueprint wmLevelSkillBlueprint,
    WMExtraSkillBlueprint wmExtraSkillBlueprint, WeaponModSO weaponModSo, ClassIconSO classIconSo)
    : ItemShopPresenter<InfoModShopView>(signalBus, till, receiver)
{
    protected override ResourceRecord Goods => new(ResourceType.WeaponMod, Model!.ID, 1);

    protected override string Where => "buy_weapon_mod";

    protected override void Show(int id)
    {
        var type = weaponModBlueprint[id].GunType;
        View.TmpName.Text = wmLevelSkillBlueprint.GetName(id);
        // The picture goes by the effect, so mods with the same effect share it.
        View.VisualImg.Icon = weaponModSo.GetItemWithType(wmLevelSkillBlueprint[id].EffectType);
        View.ShowClass(type);
        View.DmgClassIcon.Icon = classIconSo.GetDMGClassIconWithType(type);
        View.TmpType.Text = LocalizationManager.GetTranslation(classIconSo.GetDMGClassTermWithType(type));
        View.ScrollView.ShowDataInShop(ModSkillData.List(id, wmExtraSkillBlueprint[id].LevelCollection.Count));
    }
}

public sealed class InfoModShopView : ItemShopView
{
    [Setting] public TextWidget TmpType { get; private set; }
    [Setting("Holds the picture.")] Widget _card;
    [Setting("Of the card, by class of damage.", Names = "Style")] string[] _looks = [];
    [Setting] public Image DmgClassIcon { get; private set; }
    [Setting("What it does, and what it does once it is better.")] public WMScrollView ScrollView { get; private set; }

    /// <summary>
    /// The number of the type is the index, so _looks needs an entry for each type in the order of
    /// the enum; a missing one throws.
    /// </summary>
    public void ShowClass(WMGunType type) => _card.Style = _looks[(int)type];
}
