/*
 * Describes one weapon mod on the card: its stars, the level of its ability, its damage bonus, the
 * class of gun and its skills. Slots are turned into map IDs, and both upgrade signals lead back
 * to ShowInfoWithMapID with the CurrentID, so the card is redrawn from the player's record. An ID
 * without an owned mod empties it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public sealed class WeaponModInfo : EquipmentInfo
{
    [Setting("The level of the skill.")] TextWidget _subLevelTMP;
    [Setting("What the mod adds to the damage.")] TextWidget _atkTMP;
    [Setting("The skills.")] WMScrollView _scrollView;
    [Setting("Holds the class of the guns that it fits.")] UIRect _classObj;
    [Setting] Image _classIcon;

    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;
    [Inject] readonly WMStatBlueprint _wmStatBlueprint;
    [Inject] readonly WMLevelSkillBlueprint _wmLevelSkillBlueprint;
    [Inject] readonly WMExtraSkillBlueprint _wmExtraSkillBlueprint;
    [Inject] readonly WeaponModSO _modSO;
    [Inject] readonly ClassIconSO _classIconSo;

    public UIRect GetScrollViewTransform => (UIRect)_scrollView.Transform;

    public override void ShowInfoWithSlot(int slot) => ShowInfoWithMapID(_userRecordManager.GetModMapIDAtSlot(slot));

    public override void ShowInfoWithMapID(int mapID)
    {
        CurrentID = mapID;
        // Set before the lookup because the empty card returns early and ShowNoneEquipment leaves
        // this object alone; -1 hides it.
        _classObj.Object.SetActive(mapID >= 0);
        if (_userRecordManager.GetModItemByMapID(mapID) is not { } mod)
        {
            ShowNoneEquipment();
            return;
        }
        int mostStars = GameServices.ConvertLevelToRank(_userRecordManager.GetModMaxLevel(mapID)) + 1;
        ShowItem(_wmLevelSkillBlueprint.GetName(mod.ID), _modSO.GetItemWithType(_wmLevelSkillBlueprint[mod.ID].EffectType), mod.Level, mostStars);
        _subLevelTMP.Text = $"{ScriptLocalization.ability} {Figures.Level(mod.SubLevel + 1)}";
        // The bonus is looked up by level alone, so mods of equal level add the same.
        ShowDamage(_atkTMP, _wmStatBlueprint[mod.Level].AtkBonus, static bonus => "+" + Figures.Share(bonus, "0.0"));
        _classIcon.Icon = _classIconSo.GetDMGClassIconWithType(_weaponModBlueprint[mod.ID].GunType);
        _scrollView.ShowData(ModSkillData.List(mapID, _wmExtraSkillBlueprint[mod.ID].LevelCollection.Count));
    }

    protected override void OnCreated()
    {
        // The base class listens for upgrades of the item itself; without this call only upgrades
        // of the skill would redraw the card.
        base.OnCreated();
        ListenWhileOn<UpgradeModLevelSignal>(OnUpgradeSkill);
    }

    protected override void ShowNoneEquipment()
    {
        base.ShowNoneEquipment();
        _subLevelTMP.Text = "";
        _atkTMP.Text = "";
        _scrollView.ShowData([]);
    }

    void OnUpgradeSkill(UpgradeModLevelSignal signal)
    {
        // Redrawing comes first: it scrolls the list back to its start and gives the cells their
        // levels, by which the next call finds the cell to celebrate and scroll to.
        ShowInfoWithMapID(CurrentID);
        _scrollView.UpgradeItemWithLevel(signal.level);
    }
}
