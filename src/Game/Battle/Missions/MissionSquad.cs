namespace Drellix.Game.Battle.Missions;

/// <summary>Chooses the vehicles of the garage that take part in a mission.</summary>
public sealed class MissionSquad(GameClientTracker tracker, UserRecordManager player, MissionBlueprint missions, RequirementBlueprint requirements)
{
    /// <summary>A gun that is there, and none.</summary>
    const int Gun = 0, NoGun = -1;

    /// <summary>Vehicles that may take part; the last requirement counts.</summary>
    public int GetSize(MissionLevelRecord level)
    {
        int size = UserRecordManager.SlotCount;
        foreach (var requirement in RequirementsOf(level))
            if (requirement.Type == RequirementType.Vehicle) size = Math.Clamp(requirement.IntValue1, 1, UserRecordManager.SlotCount);
        return size;
    }

    /// <summary>From now on this mission is played, with the first vehicles of the garage.</summary>
    public void Choose(int mission, int level)
    {
        var record = missions[mission].GetLevelRecord(level);
        int gun = RequirementsOf(record).Any(static requirement => requirement.Type == RequirementType.NoWeapon) ? NoGun : Gun;
        int left = GetSize(record);
        tracker.ResetSelection();
        tracker.SetCurrentMission(mission, level);
        for (int slot = player.GetNextSlotAvailable(-1); slot >= 0 && left > 0; slot = player.GetNextSlotAvailable(slot))
        {
            tracker.AddSelection(player.GetVehicleMapIDAtSlot(slot), gun, player.GetDroneMapIDAtSlot(slot));
            left--;
        }
    }

    IEnumerable<RequirementRecord> RequirementsOf(MissionLevelRecord level) =>
        level.Requirements.Where(requirements.ContainsKey).Select(id => requirements[id]);
}
