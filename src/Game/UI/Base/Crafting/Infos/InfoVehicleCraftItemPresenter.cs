/*
 * Fills the crafting popup of one vehicle from the game's tables and holds the view that shows it.
 * LoadGeneralInfo takes the item id from the shared craft data, sets name and icon through
 * CraftIconInfo, joins the lines that Describe yields and then adds the skill. Figures are read at
 * the level the vehicle starts with, so the player sees what the workshop hands out.
 */
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A vehicle is built only once.</summary>
[PopupInfo("InfoVehicleCraftItem", isCloseWhenTapOutside: true)]
public sealed class InfoVehicleCraftItemPresenter(
    SignalBus signalBus, PlayerVehicleBlueprint vehicles, PlayerGunBlueprint guns, VehiclePartyBuffBlueprint partyBuffs, PlayerSkillBlueprint skills,
    SkillSO skillSo, BuffTypeSO buffs, ClassIconSO classes)
    : AbstractInfoCraftItemPresenter<InfoVehicleCraftItemView>(signalBus)
{
    /// <summary>
    /// A vehicle already built can't be crafted again, whatever the player owns.
    /// </summary>
    protected override bool CanCraft => !_record.IsCraftedBefore;

    protected override void LoadGeneralInfo()
    {
        int id = _data.ItemID;
        View.NameTMP.Text = View.CraftIconInfo.Init(Type, id);
        View.InfoTMP.Text = string.Join("\n", Describe(id));
        View.SkillNameTMP.Text = LocalizationManager.GetTranslation(skillSo.GetNameWithID(id) ?? "");
        // The skill table is keyed by the vehicle's own id, and the text is that of skill level 0.
        View.SkillDescriptionTMP.Text = LocalizationManager.GetTranslation(skills[id].GetLevelRecord(0).Description);
        View.IconSkill.Icon = skillSo.GetItemWithID(id);
    }

    protected override string NameOf(int itemID) => LocalizationManager.GetTranslation(vehicles[itemID].Name);

    IEnumerable<string> Describe(int id)
    {
        var vehicle = vehicles[id];
        var level = vehicle.GetLevelRecord(vehicle.StartingLevel);
        // Damage comes from the gun the vehicle carries, not from its own table; the gun's record
        // is looked up with the level number of the vehicle's starting record.
        yield return Line(buffs.GetName(BuffType.Attack), Figures.Number(guns[vehicle.GunID].GetLevelRecord(level.Level).Damage, "0.#"));
        yield return Line("HP", Figures.Number(level.GetHP(), "0"));
        yield return Line(ScriptLocalization.at_capacity, $"{level.Capacity}");
        yield return Line(ScriptLocalization.contact_dame, Figures.Number(level.ContactDamage, "0"));
        yield return Line(ScriptLocalization.cooldown, Figures.Seconds(vehicle.Cooldown));
        string forSquad = VehicleFacts.PartyBuffText(partyBuffs, id, partyBuffs.GetLevelPartyBuff(id, vehicle.StartingLevel), buffs, classes);
        yield return Line(ScriptLocalization.party_buff, forSquad);
    }

    static string Line(string name, string value) => $"{name}: <color=#{TextColours.Value}>{value}</color>";
}

public sealed class InfoVehicleCraftItemView : AbstractInfoCraftItemView
{
    [Setting] public CraftIconInfo CraftIconInfo { get; private set; }
    [Setting] public TextWidget NameTMP { get; private set; }
    [Setting("What it can do.")] public TextWidget InfoTMP { get; private set; }
    [Setting] public Image IconSkill { get; private set; }
    [Setting] public TextWidget SkillNameTMP { get; private set; }
    [Setting] public TextWidget SkillDescriptionTMP { get; private set; }
}
