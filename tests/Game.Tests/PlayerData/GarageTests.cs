/*
 * Checks which vehicle and equipment each garage slot holds, what each vehicle remembers as its
 * own, and what a battle gets to see of it. FillSquad gives slots 0 to 2 items whose IDs equal the
 * slot number, and Squad writes the slots as short text, so a moved item shows as a digit out of
 * place. Slots and the vehicles' memory (Constrain) are two separate states: a slot can change
 * while the vehicle still remembers its old equipment, and the Refresh calls bring them together.
 * Many tests therefore check both.
 */
namespace Drellix.Game.Tests.PlayerData;

public sealed class GarageTests : IDisposable
{
    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    /// <summary>Vehicles 0 to 2 in the slots, each with a drone, a mod, an attachment and a skin of its own.</summary>
    void FillSquad()
    {
        for (int i = 0; i < 3; i++)
        {
            // The player has vehicle 0 from the start, so adding it again would be paid out as a
            // second one.
            if (i > 0) Player.AddVehicleToInventory(i, 0, "test");
            Player.AddSkinToInventory(i);
            Player.SetVehicleMapIDAtSlot(i, i);
            Player.SetDroneMapIDAtSlot(Player.AddDroneToInventory(i, 0, "test"), i);
            Player.AddModMapIDAtSlot(Player.AddModToInventory(i, 0, "test"), i);
            Player.AddAttachmentMapIDAtSlot(Player.AddAttachmentToInventory(i, 0, "test"), i);
            Player.SetSkinIDAtSlot(i, i);
        }
    }

    /// <summary>Vehicle, drone, mod, attachment and skin of each slot; - is none.</summary>
    string Squad() => string.Join(" ", _run.Data.Player.Garage.Select(slot => string.Concat(
        new[] { slot.VehicleMapID, slot.DroneMapID, slot.ModMapIDs.FirstOrDefault(-1), slot.AttachmentMapIDs.FirstOrDefault(-1), slot.SkinID }
            .Select(id => id < 0 ? "-" : $"{id}"))));

    [Theory]
    [InlineData(0, "11111 22222 -----")]
    [InlineData(1, "00000 22222 -----")]
    [InlineData(2, "00000 11111 -----")]
    public void The_squad_moves_up_with_all_its_equipment(int emptied, string after)
    {
        FillSquad();
        Assert.Equal("00000 11111 22222", Squad());
        // Writes down the squad at the moment of each signal. The last note has to show the final
        // state, so the signal may not come before the slots have moved up.
        var stats = _run.Hear<StatsChangedSignal>(_ => Squad());
        Player.SetEmptySlot(emptied);
        Assert.Equal(after, stats.LastOrDefault());
        // The vehicles' memory is renewed from the slots, which must not move anything again.
        Player.RefreshConstrains();
        Assert.Equal(after, Squad());
        for (int vehicle = 0; vehicle < 3; vehicle++)
        {
            // The vehicle that lost its slot is checked too: it still remembers its drone,
            // attachment and skin.
            Assert.Equal(vehicle, Player.GetDroneMapIDConstrainOfVehicle(vehicle));
            Assert.Equal([vehicle], Player.GetAttachmentMapIDsConstrainOfVehicle(vehicle));
            Assert.Equal(vehicle, Player.GetSkinIDConstrainOfVehicle(vehicle));
        }
    }

    [Fact]
    public void Vehicles_swap_their_slots_and_leave_the_equipment()
    {
        FillSquad();
        var slots = _run.Hear<UpdateVehicleSlotSignal>(signal => $"{signal.Slot}");
        var stats = _run.Hear<StatsChangedSignal>();
        // Vehicle 0 goes to slot 2, where vehicle 2 was, while the other four digits of both slots
        // stay.
        Player.SetVehicleMapIDAtSlot(2, 0);
        Assert.Equal("20000 11111 02222", Squad());
        // An unknown vehicle, a slot that does not exist and a vehicle already in its place: none
        // of the three may fire a signal, so each list keeps its one entry.
        Player.SetVehicleMapIDAtSlot(9, 0);
        Player.SetVehicleMapIDAtSlot(1, 3);
        Player.SetVehicleMapIDAtSlot(2, 0);
        Assert.Equal(["0"], slots);
        Assert.Single(stats);
    }

    /// <summary>As the garage does it when the player puts a vehicle of the squad into another slot.</summary>
    [Fact]
    public void A_vehicle_brings_what_it_remembers_into_its_new_slot()
    {
        FillSquad();
        Player.SetVehicleMapIDAtSlot(2, 0);
        Player.SetDroneMapIDAtSlot(Player.GetDroneMapIDConstrainOfVehicle(2), 0);
        Player.SetModMapIDAtSlot(Player.GetModMapIDConstrainOfVehicle(2), 0, 2);
        Player.SetAttachmentMapIDsAtSlot(Player.GetAttachmentMapIDsConstrainOfVehicle(2), 0, 2);
        Player.SetSkinIDAtSlot(Player.GetSkinIDConstrainOfVehicle(2), 0);
        Player.RefreshConstrains();
        Player.RefreshSlots();
        // The calls filled slot 0 alone, yet slot 2 must end with vehicle 0 and all that belongs
        // to it.
        Assert.Equal("22222 11111 00000", Squad());
    }

    [Fact]
    public void What_goes_into_a_slot_leaves_the_place_where_it_was()
    {
        FillSquad();
        // Drones and mods change places with what the slot held. An attachment is added behind the
        // one in slot 2 and leaves slot 1 without any, which Squad shows as "-".
        Player.SetDroneMapIDAtSlot(1, 0);
        Player.AddModMapIDAtSlot(1, 0);
        Player.AddAttachmentMapIDAtSlot(1, 2);
        Assert.Equal("01100 100-1 22222", Squad());
        Assert.Equal([2, 1], Player.GetAttachmentMapIDsAtSlot(2));
        Assert.Equal((1, 0), (Player.GetDroneMapIDConstrainOfVehicle(0), Player.GetDroneMapIDConstrainOfVehicle(1)));
        Assert.Equal((1, 0), (Player.GetModMapIDConstrainOfVehicle(0), Player.GetModMapIDConstrainOfVehicle(1)));

        // With slot 2 emptied first there is no mod to give in exchange, so slot 1 ends without
        // one, and vehicle 1 must forget its mod as well.
        Player.SetEmptyModMapIDsAtSlot(2, false);
        Player.AddModMapIDAtSlot(0, 2);
        Assert.Equal((-1, 0), (Player.GetModMapIDAtSlot(1), Player.GetModMapIDAtSlot(2)));
        Assert.Empty(Player.GetModIDsAtSlot(1)!);
        Assert.Empty(Player.GetVehicleItemByMapID(1)!.Constrain.ModMapIDs);
        // Attachment 0 sits in slot 0, so it cannot be taken out of slot 2; attachment 1 was moved
        // there above.
        Assert.False(Player.RemoveAttachmentMapIDAtSlot(0, 2, true));
        Assert.True(Player.RemoveAttachmentMapIDAtSlot(1, 2, true));
    }

    [Fact]
    public void A_drone_that_was_given_away_is_forgotten()
    {
        FillSquad();
        Assert.True(Player.RemoveDroneInInventory(1));
        // Listens only after the drone is gone, so the one signal it hears comes from the question
        // below: asking finds that the remembered drone no longer exists, clears it and reports
        // the vehicle as changed.
        var vehicles = _run.Hear<UpdateInventoryItemSignal>(signal => $"{signal.Type} {signal.Action} {signal.MapID}");
        Assert.Equal(-1, Player.GetDroneMapIDConstrainOfVehicle(1));
        Assert.Equal(["Car Update 1"], vehicles);
    }

    [Fact]
    public void Slots_open_in_order()
    {
        Assert.Equal((1, 1), (Player.GetCountAvailableSlot(), Player.GetNotUnlockSlot()));
        // Slot 2 is refused while slot 1 is closed. Opening an open slot again counts as success,
        // and 3 lies beyond the last slot. When none is left to open, the next one is -1.
        Assert.False(Player.UnlockSlot(2));
        Assert.True(Player.UnlockSlot(1));
        Assert.True(Player.UnlockSlot(2));
        Assert.True(Player.UnlockSlot(0));
        Assert.False(Player.UnlockSlot(3));
        Assert.Equal((3, -1), (Player.GetCountAvailableSlot(), Player.GetNotUnlockSlot()));
    }

    [Fact]
    public void Attachments_need_room_and_a_perk_of_their_own()
    {
        int first = Player.AddAttachmentToInventory(0, 0, "test"), same = Player.AddAttachmentToInventory(0, 0, "test");
        Assert.True(Player.CheckSameTypeAttachmentAtSlot(first, 0));
        Player.AddAttachmentMapIDAtSlot(first, 0);
        Assert.False(Player.CheckSameTypeAttachmentAtSlot(same, 0));
        int fitted = 0;
        // This asks for room alone, not for the kind, so copies of one attachment can fill the
        // slot. The limit of 20 ends the test if the room never runs out.
        while (fitted < 20 && Player.CheckCapacityToAddAttachmentAtSlot(same, 0))
        {
            Player.AddAttachmentMapIDAtSlot(same, 0);
            // Each round needs a new copy, because an attachment that is already fitted would just
            // be moved.
            same = Player.AddAttachmentToInventory(0, 0, "test");
            fitted++;
        }
        // The first attachment already takes room, so at least one but fewer than the whole
        // capacity can follow.
        Assert.InRange(fitted, 1, Player.GetCapacityAtSlot(0) - 1);
        Assert.Contains(Player.GetPerkAttachmentAtSlot(0), value => value > 0);
    }

    [Fact]
    public void Battles_see_the_try_out_before_the_mission_before_the_garage()
    {
        FillSquad();
        var (squad, tracker) = (_run.World.Project.Resolve<IndexDriver>(), _run.World.Project.Resolve<GameClientTracker>());
        // Makes vehicle 1 differ in level from the others, so the level read below must really
        // come from it.
        Player.UpgradeVehicleByMapID(1);
        Assert.Equal((1, 1, 1), (squad.GetNumberSlotSelect(), squad.TryGetIDBySlot(1, ItemType.Car), squad.TryGetLevelOfXBySlot(1, ItemType.Car)));

        tracker.AddSelection(2, -1, 1);
        tracker.AddSelection(1, -1, -1);
        Assert.Equal((2, 2, 1), (squad.GetNumberSlotSelect(), squad.TryGetIDBySlot(0, ItemType.Car), squad.TryGetIDBySlot(0, ItemType.Drone)));
        // The mission's slots follow the order of the calls, not the garage: vehicle 2 is in slot
        // 0 and vehicle 1 in slot 1.
        Assert.Equal((1, 0), (squad.TryGetSlotByVehicleMapID(1), squad.TryGetSlotByVehicleMapID(2)));

        // The mission's selection is still there, but the try-out hides it: one slot with vehicle
        // 7, and -1 for slot 1. Passive 2 counts as unlocked at level 9, though no step here gave
        // the player that vehicle.
        tracker.SetTrySelection(7, -1, -1);
        Assert.Equal((1, 7, -1), (squad.GetNumberSlotSelect(), squad.TryGetIDBySlot(0, ItemType.Car), squad.TryGetIDBySlot(1, ItemType.Car)));
        Assert.Equal((true, 9), (squad.TryGetIsUnlockPassive(7, 2), squad.TryGetLevelPassive(7, 2)));
    }
}
