using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class ModKind(
    UserRecordManager player, PlayerVehicleBlueprint vehicles, WeaponModBlueprint mods, WMStatBlueprint levels,
    WMLevelSkillBlueprint skills)
    : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Mod;

    public override int FittedAt(int slot) => Player.GetModMapIDAtSlot(slot);

    /// <summary>A mod fits guns of its own class.</summary>
    public override List<Data> List(int slot)
    {
        int vehicle = Player.GetVehicleIDAtSlot(slot);
        return Sort(Player.GetMods().Select(mod => new DataWeaponMod
        {
            id = mod.ID,
            MapID = mod.MapID,
            slot = Player.GetSlotByModMapID(mod.MapID),
            itemType = Type,
            canSelect = Player.GetSlotByModMapID(mod.MapID) == slot || (vehicle >= 0 && mods[mod.ID].GunType == vehicles[vehicle].DamageClass),
        }), slot);
    }

    public override string? Fit(int mapID, int slot)
    {
        Player.AddModMapIDAtSlot(mapID, slot);
        return null;
    }

    public override void Remove(int mapID, int slot) => Player.RemoveModMapIDAtSlot(mapID, slot, true);

    public override ResourceRecord? UpgradeCost(int mapID) =>
        Player.GetModItemByMapID(mapID) is { } mod && mod.Level < Player.GetModMaxLevel(mapID) ? levels.GetResourceToUpgrade(mod.Level) : null;

    public override bool Upgrade(int mapID) => Player.UpgradeModByMapID(mapID);

    /// <summary>The price of the skill's next level; null when there is none.</summary>
    public ResourceRecord? SkillCost(int mapID) =>
        Player.GetModItemByMapID(mapID) is { } mod && mod.SubLevel < Player.GetModMaxSubLevel(mapID) ? skills.GetResourceToUpgrade(mod.ID, mod.SubLevel) : null;

    public bool UpgradeSkill(int mapID) => Player.UpgradeSkillModByMapID(mapID);
}
