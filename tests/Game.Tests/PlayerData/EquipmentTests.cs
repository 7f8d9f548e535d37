/*
 * Checks what the player's record does with vehicles, drones, mods and attachments: adding them,
 * raising their levels, learning passives, and rolling and locking options. Most tests work on the
 * shared _run with the game's tables, and some of them go through a whole table to check its rows.
 * Tests of tuning nodes that need exact numbers start a run of their own with a small
 * VehicleTuningBlueprint. Where chance decides, the draws are put into _run.Chance before the call
 * that uses them.
 */
using Drellix.Game.Tests.Definitions;

namespace Drellix.Game.Tests.PlayerData;

public sealed class EquipmentTests : IDisposable
{
    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void A_second_vehicle_of_a_kind_is_paid_for()
    {
        // Both listeners must be in place before the first vehicle is added, since they note
        // signals as they are fired.
        var equipment = _run.Hear<AddEquipmentSignal>(signal => $"{signal.resourceType} {signal.id} {signal.notifyType} {signal.where}");
        var cash = _run.Hear<CashChangedSignal>(signal => $"{signal.Where} {signal.Details}");
        Assert.Equal(1, Player.AddVehicleToInventory(1, 0, "craft_item"));
        Assert.Equal(-1, Player.AddVehicleToInventory(1, 0, "craft_item"));
        // -1 is the answer both for a vehicle the player has and for an ID the table lacks. The
        // lists tell them apart: the second one is paid for, the unknown one leaves no signal.
        Assert.Equal(-1, Player.AddVehicleToInventory(999, 0, "craft_item"));
        Assert.Equal(["Vehicle 1 Car craft_item"], equipment);
        Assert.Equal(["compensate_vehicle vehicle_1"], cash);
        // One vehicle is there from the start, and of the three calls just one added another.
        Assert.Equal(2, Player.GetVehicles().Count);
    }

    [Fact]
    public void Items_rise_to_their_last_level()
    {
        int drone = Player.AddDroneToInventory(0, 0, "test");
        int mod = Player.AddModToInventory(0, 0, "test");
        int attachment = Player.AddAttachmentToInventory(0, 0, "test");
        Assert.Equal(Player.GetVehicleMaxLevel(0), CountUpgrades(() => Player.UpgradeVehicleByMapID(0)));
        Assert.Equal(Player.GetDroneMaxLevel(drone), CountUpgrades(() => Player.UpgradeDroneByMapID(drone)));
        Assert.Equal(Player.GetModMaxLevel(mod), CountUpgrades(() => Player.UpgradeModByMapID(mod)));
        Assert.Equal(Player.GetModMaxSubLevel(mod), CountUpgrades(() => Player.UpgradeSkillModByMapID(mod)));
        Assert.Equal(1, CountUpgrades(() => Player.UpgradeAttachmentByMapID(attachment)));
        // A map ID that nothing has is refused with false, not with an exception.
        Assert.False(Player.UpgradeDroneByMapID(-1));

        static int CountUpgrades(Func<bool> upgrade)
        {
            int count = 0;
            while (upgrade()) count++;
            return count;
        }
    }

    [Fact]
    public void Vehicles_learn_every_passive_that_their_level_gives()
    {
        var skills = _run.World.Project.Resolve<PlayerSkillBlueprint>();
        Assert.Equal(skills.GetAllPassiveIDsWithLevel(0, 0), Learned());
        // The loop's condition does the upgrade, so the body sees the vehicle after as many
        // upgrades as level says, and the refusal at the last level ends the loop. Both sides are
        // sorted because the order of learning does not matter here.
        for (int level = 1; Player.UpgradeVehicleByMapID(0); level++) Assert.Equal(skills.GetAllPassiveIDsWithLevel(0, level).Order(), Learned().Order());
        Assert.Equal(4, Player.GetLevelPassive(0, UserRecordManager.ID_PARTY_BUFF_IN_VEHICLE_SKILL));
        // What it has just learned can rise, what rose with it to the end cannot.
        Assert.True(Player.HasNewVehicleSkill(0, 1));
        Assert.False(Player.HasNewVehicleSkill(0, UserRecordManager.ID_PARTY_BUFF_IN_VEHICLE_SKILL));

        IEnumerable<int> Learned() => Player.GetVehicleItemByID(0)!.Passives.Select(passive => passive.ID);
    }

    /// <summary>More percent of a chance would read like percent on top of it, so that one is a factor.</summary>
    [Theory]
    [InlineData(0, "+4%")]
    [InlineData(27, "×3.8")]
    public void An_attachment_tells_what_it_gives(int id, string gain) =>
        Assert.Equal(gain, _run.World.Project.Resolve<PlayerAttachmentBlueprint>()[id].GetPerkText(0));

    /// <summary>The chance alone does nothing.</summary>
    [Fact]
    public void What_may_pierce_armour_ignores_some_of_it()
    {
        var attachments = _run.World.Project.Resolve<PlayerAttachmentBlueprint>().SelectMany(static row => row.AttachmentLevelCollection);
        PerkRecord[] perks = [.. attachments, .. _run.World.Project.Resolve<PlayerDroneBlueprint>()];
        // The pattern finds an entry with a chance above 0 and a power of exactly 0. Levels of
        // attachments and drones are in one list, so the rule covers both tables.
        Assert.DoesNotContain(perks, static perk => perk is { PerkDefPenetration: > 0, PerkDefPenetrationPower: 0 });
    }

    /// <summary>The node raises passive 2 at its levels 0 and 3.</summary>
    [Theory]
    [InlineData(false, -1, 0, 8)]
    [InlineData(true, -1, 0, 8)]
    [InlineData(true, 1, 1, 9)]
    [InlineData(true, 3, 2, 10)]
    [InlineData(false, 3, 0, 8)]
    public void Tuning_nodes_hold_back_levels_of_passives_until_they_give_them(bool isUnlocked, int nodeLevel, int level, int highest)
    {
        // Rows with empty IDs continue the node above them. A PassiveID of -1 gives no passive, so
        // this node holds back two levels: the highest is 8 at first, 9 once node level 0 is open
        // and 10 at node level 3.
        using var run = new PlayerRun(own: new VehicleTuningBlueprint().Fill("ID,NodeID,Level,PassiveID,NodeData\n0,0,0,2,\n,,1,-1,\n,,2,-1,\n,,3,2,"));
        if (isUnlocked) run.Player.UnlockPassiveOfVehicle(0, 2);
        if (nodeLevel >= 0) Assert.True(run.Player.UnlockNodeVehicle(0, 0));
        // A node opens once. For -1 the condition ends before the call, so that the node stays
        // closed.
        Assert.False(nodeLevel >= 0 && run.Player.UnlockNodeVehicle(0, 0));
        // Opening already gives node level 0, so nodeLevel upgrades lead to nodeLevel.
        for (int i = 0; i < nodeLevel; i++) Assert.True(run.Player.UpgradeNodeVehicle(0, 0));
        Assert.Equal((nodeLevel, -1), (run.Player.GetNodeLevelVehicle(0, 0), run.Player.GetNodeLevelVehicle(0, 9)));
        // A passive that is still locked gains nothing from its node: with node level 3 it stays
        // at 0 of 8, where an unlocked one is at 2 of 10.
        Assert.Equal((level, highest), (run.Player.GetLevelPassive(0, 2), run.Player.GetMaxLevelPassiveOfVehicle(0, 2)));
        Assert.Equal(new(ResourceType.PowerCell, 0, 4), run.Player.GetUpgradeCostResource(0, 2, level));
    }

    [Fact]
    public void Each_tuning_node_gives_the_level_of_a_passive_that_it_promises()
    {
        foreach (var vehicle in _run.World.Project.Resolve<VehicleTuningBlueprint>())
        {
            if (!Player.IsVehicleInInventory(vehicle.ID)) Player.AddVehicleToInventory(vehicle.ID, 0, "test");
            // Raised to its last level first, because a vehicle learns its passives by level and a
            // node does nothing for a passive that is not learned yet.
            while (Player.UpgradeVehicleByMapID(vehicle.ID))
            {
            }
            foreach (var node in vehicle.TuningCollection)
            {
                int passive = node.Collection[0].PassiveID;
                // A node whose first level names no passive promises nothing that could be
                // compared.
                if (passive < 0) continue;
                // Read anew for each node, as an earlier node of the vehicle may have raised the
                // same passive.
                int before = Player.GetLevelPassive(vehicle.ID, passive);
                Player.UnlockNodeVehicle(vehicle.ID, node.NodeID);
                Assert.Equal((vehicle.ID, passive, before + 1), (vehicle.ID, passive, Player.GetLevelPassive(vehicle.ID, passive)));
            }
        }
    }

    [Fact]
    public void A_passive_bought_to_its_end_stays_there_when_a_node_would_raise_it()
    {
        using var run = new PlayerRun(own: new VehicleTuningBlueprint().Fill("ID,NodeID,Level,PassiveID,NodeData\n0,0,0,2,"));
        run.Player.UnlockPassiveOfVehicle(0, 2);
        run.Player.GetVehicleItemByID(0)!.Passives.Single(static passive => passive.ID == 2).Level = 9;
        // The closed node holds back one level, which would leave 9 as the highest, but a passive
        // already at 9 counts with its full 10. So opening the node must change neither number.
        Assert.Equal((9, 10), (run.Player.GetLevelPassive(0, 2), run.Player.GetMaxLevelPassiveOfVehicle(0, 2)));
        run.Player.UnlockNodeVehicle(0, 0);
        Assert.Equal((9, 10), (run.Player.GetLevelPassive(0, 2), run.Player.GetMaxLevelPassiveOfVehicle(0, 2)));
    }

    [Theory]
    [InlineData(0, 0, false, true, 1)]
    [InlineData(0, 100, false, false, 0)]
    [InlineData(5, 100, false, false, 4)]
    [InlineData(5, 100, true, false, 5)]
    [InlineData(10, 0, false, false, 10)]
    public void A_failed_strengthening_costs_a_level_unless_it_is_insured(int before, float draw, bool isInsured, bool isStronger, int after)
    {
        int mapID = Player.AddDroneToInventory(0, 0, "test");
        var drone = Player.GetDroneItemByMapID(mapID)!;
        drone.StrengtheningLevel = before;
        // A draw of 0 succeeds and one of 100 fails. It is added after the drone, so that nothing
        // in the adding can use it up. The rows show both ends: a failure at 0 does not go below
        // 0, and at 10 even the best draw gives nothing.
        _run.Chance.Add(draw);
        Assert.Equal(isStronger, Player.StrengtheningDroneByMapID(mapID, isInsured));
        Assert.Equal(after, drone.StrengtheningLevel);
    }

    [Fact]
    public void Options_open_by_chance_and_locked_ones_stay()
    {
        // The value of the sure option; then for each other one whether it opens, before its value.
        _run.Chance.Add(0, 50, 0, 51, 0);
        var options = Player.GetRollStats([0, 1], [1, 10, 5], [0, 50, 50]);
        // 1 is in the first and in the second list, yet it comes out once.
        Assert.Equal([0, 1, 10, 5], options.Select(option => option.ID));
        Assert.Equal([true, true], options.Take(2).Select(option => option.Available));

        var item = new RollStatsUpgradableItem { RollStats = options };
        Assert.True(Player.LockRollItem(item, PerkStatType.DMGInit, true));
        (options[0].Value, options[1].Value, options[2].Value, options[3].Value) = (1, 1, 1, 1);
        // All values were set to 1 before, so any other number shows what was rolled. That is just
        // options[1]; the others keep their 1.
        Player.RollItem(item, [0, 1], [10], [0], null, null);
        Assert.Equal([1, 1, 1], new[] { options[0].Value, options[2].Value, options[3].Value });
        Assert.NotEqual(1, options[1].Value);

        // Each call opens the next ID of the list behind the four options that are there. Two
        // calls use up 7 and 9, so the third is refused.
        Assert.True(Player.UnlockRollItem(item, 2, 2, [7, 9]));
        Assert.True(Player.UnlockRollItem(item, 2, 2, [7, 9]));
        Assert.False(Player.UnlockRollItem(item, 2, 2, [7, 9]));
        Assert.Equal([7, 9], options.Skip(4).Select(option => option.ID));
    }

    [Fact]
    public void Only_drones_are_rolled_anew()
    {
        int mapID = Player.AddDroneToInventory(0, 0, "test");
        var options = Player.GetDroneItemByMapID(mapID)!.RollStats;
        int before = options.Count;
        // options is the drone's own list and grows with each call, so its length can be compared
        // with the one noted before.
        while (Player.UnlockNextRollStatOf(ItemType.Drone, mapID))
        {
        }
        var drone = _run.World.Project.Resolve<PlayerDroneBlueprint>()[0];
        Assert.Equal(before + drone.UnlockRollStats.Length, options.Count);
        Assert.True(Player.ReRollValueToStatOf(ItemType.Drone, mapID, (PerkStatType)drone.DefaultStats[0]));
        // The same map ID and option as in the line above, so the kind of item alone causes the
        // refusal.
        Assert.False(Player.ReRollValueToStatOf(ItemType.Weapon, mapID, (PerkStatType)drone.DefaultStats[0]));
        Assert.True(Player.GetDroneDPS(mapID) > 0);
    }
}
