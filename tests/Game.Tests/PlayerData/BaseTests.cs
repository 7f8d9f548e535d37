/*
 * Checks the rules by which the base keeps its staff, buildings, supplements and news. Each test
 * gets its own PlayerRun, whose project hands out both the manager that is called and the record
 * that it works on. Tests therefore write a situation straight into the record, call the manager
 * and read the outcome from either of them. Where a value is worked out from the tables, it is
 * compared with the tables' own numbers.
 */
using Drellix.Game.Tests.Definitions;

namespace Drellix.Game.Tests.PlayerData;

public sealed class BaseTests : IDisposable
{
    readonly PlayerRun _run = new();

    BasementRecordManager Base => _run.World.Project.Resolve<BasementRecordManager>();

    BasementRecord Record => _run.World.Project.Resolve<BasementRecord>();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// The id is taken before the record is saved, so staff hired one after another get successive
    /// ids. In the points the first number counts for the barrack and the second for the tech lab.
    /// </summary>
    StaffRecord Hire(params int[] points)
    {
        var staff = new StaffRecord(false, points, 2) { ID = Base.GetNextStaffID(), Passive = -1 };
        Base.SaveNewStaff(staff);
        return staff;
    }

    [Fact]
    public void New_staff_go_where_they_are_best_and_push_out_the_weakest()
    {
        // The barrack is filled to its capacity: one with 40 points and the rest with 60, so there
        // is exactly one weakest.
        int room = Base.GetFacilityCapacity(FacilityType.Barrack);
        var weakest = Hire(40, 30, 1, 1);
        for (int i = 1; i < room; i++) Hire(60, 1, 1, 1);
        Assert.True(Base.IsFacilityFull(FacilityType.Barrack));
        // A tie pushes nobody out: 40 does not beat the weakest one's 40, so the newcomer goes to
        // the second-best place with 39.
        Assert.Equal(FacilityType.TechLab, Hire(40, 39, 1, 1).Facility);
        // The order inside the tuple matters, as the hire runs first and moves the weakest before
        // his facility is read. With 41 against 40 the newcomer gets the place, and the other goes
        // where his 30 points count.
        Assert.Equal((FacilityType.Barrack, FacilityType.TechLab), (Hire(41, 1, 1, 1).Facility, weakest.Facility));
        // The level must follow the change of staff: the sum is now 60 for all but one, plus 41
        // for the newcomer, and no longer contains the 40.
        Assert.Equal(Base.GetLevelWithPoint(FacilityType.Barrack, 60 * (room - 1) + 41), Base.GetFacilityLevel(FacilityType.Barrack));
    }

    /// <summary>Whoever moves his clock by a day and back gains nothing: what was begun then waits.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(365, true)]
    public void What_began_under_a_clock_that_ran_ahead_counts_from_now_on(int days, bool isMended)
    {
        // One start time ahead of the clock is written into everything that can be under way. A
        // lead of one day is left alone, a lead of 365 days is set back to now.
        long now = _run.Now, ahead = now + days * 24 * 3600;
        var craft = Base.GetCraftItemRecord(Base.GetCraftBlueprintByID(ItemType.Drone, 0));
        var deployment = new DeploymentRecord { State = DeploymentState.PROCESSING, StartTime = ahead, StaffIDs = [] };
        var patient = new MedicalRecord { StaffID = -1, AdmissionTime = ahead, TimeToRecover = 3600 };
        (craft.State, craft.StartTime) = (CraftItemState.CRAFTING, ahead);
        Record.BarrackRecord.AddDeployment(deployment);
        Record.MedicalBayRecord.InjuredStaffList.Add(patient);
        Record.MedicalBayRecord.LastTimeCalIllnessStaff = Record.BarrackRecord.LastTimeGenDeployment = ahead;
        Record.TechLabRecord.StartExpandTime = Record.FactoryRecord.LastTimeUpdateClaim = ahead;
        Base.BeginDuties();
        // The times are copied out, so this must come after BeginDuties, which does the mending.
        long[] times =
        [
            craft.StartTime, deployment.StartTime, patient.AdmissionTime, Record.MedicalBayRecord.LastTimeCalIllnessStaff,
            Record.BarrackRecord.LastTimeGenDeployment, Record.TechLabRecord.StartExpandTime, Record.FactoryRecord.LastTimeUpdateClaim,
        ];
        Assert.All(times, time => Assert.Equal(isMended ? now : ahead, time));
        // Mending moves the start time and nothing else: the deployment is still under way, and no
        // other has been started.
        Assert.Equal([deployment], Record.BarrackRecord.GetListDeployment().Where(each => each.State == DeploymentState.PROCESSING));
    }

    [Fact]
    public void Who_holds_the_list_of_all_staff_sees_new_ones_in_their_order()
    {
        // The list is fetched before anyone is hired, so it has to show later changes by itself.
        // The one with 60 points, id 1, stands ahead of the one with 40, id 0.
        var all = Base.GetAllStaff();
        Hire(40, 1, 1, 1);
        Hire(60, 1, 1, 1);
        Assert.Equal([1, 0], all.Select(staff => staff.ID));
    }

    [Fact]
    public void The_waiting_room_keeps_the_best()
    {
        // This makes 301 people, one more than may stay, with 50 to 56 points each. They are added
        // to the record directly, past the manager's own placing of staff.
        for (int i = 0; i <= 300; i++) Record.Staffs.Add(new StaffRecord(false, [50 + i % 7, 0, 0, 0], 0) { ID = i, Facility = FacilityType.WaitingRoom });
        Record.Staffs[150].StatPoints[0] = 1;
        // The points were changed inside the array, so the record is validated again before the
        // staff are compared.
        Record.Staffs[150].Validate();
        Base.RemoveStaffFromWaitingRoom();
        Assert.Equal((300, null), (Record.Staffs.Count, Base.GetStaffWithId(150)));
    }

    [Fact]
    public void Supplements_of_another_account_are_forgotten()
    {
        // The capacity is taken while no supplement is unlocked, as the base for both comparisons
        // below.
        int room = Base.GetFacilityCapacity(FacilityType.Factory);
        var nodes = _run.World.Project.Resolve<SupplementItemBlueprint>()
            .Where(node => node.TypeID == (int)SupplementItemType.FacilityCapacityIncrease).ToArray();
        foreach (var node in nodes) Record.FactoryRecord.SupplementRecords.Add(new() { DataNodeID = node.NodeID, State = SupplementItemState.UNLOCKED });
        // The nodes were written past the manager, so what it has worked out for this type must be
        // reset before they count.
        Base.ResetSaveInfoSupplement(SupplementItemType.FacilityCapacityIncrease);
        Assert.Equal(room + nodes.Sum(node => node.Info), Base.GetFacilityCapacity(FacilityType.Factory));

        var other = new BasementRecord();
        other.Init();
        // Another account's record is copied over this one. The test asks for no reset here, so
        // the capacity must fall back to the bare room through the copying alone.
        other.ToLocal(Record);
        Assert.Equal(room, Base.GetFacilityCapacity(FacilityType.Factory));
    }

    /// <summary>VIP points arrive before the tables, and ask for the room for energy.</summary>
    [Fact]
    public void Supplements_count_although_somebody_asked_before_the_tables_loaded()
    {
        var supplements = new SupplementItemBlueprint();
        using var run = new PlayerRun(own: supplements, before: _ =>
        {
            // The callback runs while run is still being made, so it reaches the project through
            // World.Current. The order is the point: the node is unlocked, the signal asks for the
            // capacity while the table is still empty, and then the table is filled.
            World.Current.Project.Resolve<BasementRecord>().FactoryRecord.SupplementRecords.Add(new() { DataNodeID = 5, State = SupplementItemState.UNLOCKED });
            World.Current.Project.Signals.Fire<VipPointUpdateSignal>();
            supplements.Fill("ID,TypeID,NodeID,Info\n0,22,5,30\n");
        });
        // The row for node 5 brings 30 on top of 100. An answer remembered from the empty table
        // would lack those 30.
        Assert.Equal(130, run.World.Project.Resolve<GameDataManager>().GetEnergyCapacity());
    }

    [Fact]
    public void Ranks_rise_to_the_cap_while_there_is_enough_to_pay()
    {
        // Three reasons for a no are told apart: too few resources, a cap that a node must raise
        // first, and UNKNOWN, which the medical bay gives here.
        Assert.False(Base.CanFacilityRankUpgrade(FacilityType.Barrack, out _, out var state));
        Assert.Equal(ResourceRequireState.NOT_ENOUGH_RESOURCE, state);
        _run.Player.AddResources(Base.GetUpRankResourceRequired(FacilityType.Barrack)!, "test");
        Assert.True(Base.CanFacilityRankUpgrade(FacilityType.Barrack, out _, out state));
        Base.UpRankFacility(FacilityType.Barrack, 5);
        Assert.False(Base.CanFacilityRankUpgrade(FacilityType.Barrack, out _, out state));
        Assert.Equal(ResourceRequireState.NEED_UNLOCK_NODE, state);
        Assert.False(Base.CanFacilityRankUpgrade(FacilityType.MedicalBay, out _, out state));
        Assert.Equal(ResourceRequireState.UNKNOWN, state);
    }

    /// <summary>Else the last one would be offered for ever, with nothing left that opens it.</summary>
    [Fact]
    public void The_last_rank_of_each_building_can_be_had()
    {
        var nodes = _run.World.Project.Resolve<SupplementItemBlueprint>().Where(node => node.TypeID == (int)SupplementItemType.FacilityRankCapIncrease);
        int highest = nodes.Max(node => node.Info);
        // Counting up from Barrack relies on the workplaces standing next to each other in the
        // enum; the loop ends at the first value that is none.
        for (var type = FacilityType.Barrack; type.IsWorkplace(); type++) Assert.Equal(highest, Base.GetMaxRankFacility(type));
    }

    [Fact]
    public void News_are_summed_and_told_once()
    {
        Hire(60, 1, 1, 1);
        Hire(60, 1, 1, 1);
        var news = Base.GetNewsQueue(NewsType.NewsStaff);
        // Two hires for one facility become a single entry with an amount of 2.
        Assert.Contains(news, each => (each.itemId, each.amountChange) == ((int)FacilityType.Barrack, 2));
        // Reading takes the news of that type out of the queue, so the second reading finds none,
        // while news of other types still waits.
        Assert.Empty(Base.GetNewsQueue(NewsType.NewsStaff));
        Assert.NotEmpty(Base.GetNewsQueue());
    }
}
