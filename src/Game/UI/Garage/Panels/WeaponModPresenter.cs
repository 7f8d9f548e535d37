/*
 * Adds to the common equipment panel what is special about mods: a second upgrade, that of the
 * skill, and the extra skills that come with levels. The overrides plug into the base presenter,
 * while _mods supplies the list, prices and levels and carries out the changes. Both kinds of
 * upgrade report through TellSkill, which fires one shared signal.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

[ScreenInfo("WeaponModPanel")]
public sealed class WeaponModPresenter(
    SignalBus signalBus, UserRecordManager userRecordManager, Till till, EquipmentInfos infos,
    PlayerVehicleBlueprint playerVehicleBlueprint, WMExtraSkillBlueprint wmExtraSkillBlueprint)
    : BaseEquipmentPresenter<WeaponModView>(signalBus, userRecordManager, till, playerVehicleBlueprint)
{
    readonly ModUpgradableItem _mods = infos.MakeMods();
    /// <summary>
    /// Reused for each firing, so a subscriber that needs the level later has to copy it at once.
    /// </summary>
    readonly UpgradeModLevelSignal _modLevelSignal = new();

    /// <summary>What the card tells about the skills.</summary>
    public UIRect GetWMInforTransform => ((WeaponModInfo)View.ItemInfo).GetScrollViewTransform;

    protected override ItemType Kind => ItemType.Mod;

    protected override IItemInfo ItemInfo => _mods;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.UpgradeSkillBtn.SetListener(OnClick_UpgradeSkillBtn);
    }

    /// <summary>Mods for the gun of the vehicle come first.</summary>
    protected override List<Data> MakeList(int mapID) => _mods.LoadData(mapID, Vehicle.DamageClass);

    protected override void ShowInfoUpdate(int mapID)
    {
        base.ShowInfoUpdate(mapID);
        ShowInfoSkillUpdate(mapID);
    }

    protected override void OnRemoveEquipment(RemoveEquipmentSignal signal)
    {
        // The mod comes off first, so that the list loaded next already shows it gone.
        _mods.RemoveEquipment(CurrentID, SlotCar);
        LoadData(-1);
    }

    protected override void Inspect(int mapID) => UserRecordManager.SetNewModInspectedByMapID(mapID);

    /// <summary>A mod learns extra skills on its way up.</summary>
    protected override void OnUpgraded(int mapID, int level)
    {
        int id = UserRecordManager.GetModItemByMapID(mapID)!.ID;
        int extra = wmExtraSkillBlueprint.GetExtraLevelWithLevel(id, _mods.GetCurrentLevel(mapID));
        // Compares the extra level now with the one that the passed level gives: from 0 to 1 tells
        // 1, while an equal one tells nothing. A jump over several tells just the highest.
        if (extra > wmExtraSkillBlueprint.GetExtraLevelWithLevel(id, level)) TellSkill(extra);
    }

    void ShowInfoSkillUpdate(int mapID)
    {
        // Without a mod there is no price or maximum to look up.
        if (mapID < 0) ShowNothing(View.UpgradeSkillBtn, "enhance");
        else ShowPrice(View.UpgradeSkillBtn, _mods.GetResourceUpgradeSkill(mapID), _mods.GetCurrentSubLevel(mapID) >= _mods.GetMaxSkillLevel(mapID));
    }

    void OnClick_UpgradeSkillBtn()
    {
        int mapID = CurrentID;
        if (mapID < 0) return;
        bool isMax = _mods.GetCurrentSubLevel(mapID) >= _mods.GetMaxSkillLevel(mapID);
        // The upgrade is handed over as a callback, and a purchase that fails ends here without
        // any signal.
        if (!Buy(_mods.GetResourceUpgradeSkill(mapID), isMax, "upgrade_wm_skill", () => _mods.UpgradeSubLevel(mapID))) return;
        TellSkill(-1);
        // The skill level is read anew after the purchase: with a maximum of 5, the step from 4 to
        // 5 fires this.
        if (_mods.GetCurrentSubLevel(mapID) == _mods.GetMaxSkillLevel(mapID)) SignalBus.Fire<EnhanceWMToMaxLvSignal>();
        ShowInfoSkillUpdate(mapID);
    }

    /// <param name="level">Of the extra skill that has got better; -1 for the main one.</param>
    void TellSkill(int level)
    {
        _modLevelSignal.level = level;
        SignalBus.Fire(_modLevelSignal);
    }
}
