/*
 * Checks what the base does as time passes: the factory, deployments, the medical bay, crafting
 * and the drawing of staff. Skip moves the clock; after it a test either calls the manager itself
 * or lets PlayerRun turn the loop, to show that the base notices without being asked. Random
 * outcomes are settled by queuing a draw in Chance. State is read back from the record or from the
 * staff objects handed in, which the manager changes in place.
 */
namespace Drellix.Game.Tests.PlayerData;

/// <summary>What goes on in the base by itself, and what its staff are sent out to do.</summary>
public sealed class BaseWorkTests : IDisposable
{
    const int Hour = 3600;

    readonly PlayerRun _run = new();

    BasementRecordManager Base => _run.World.Project.Resolve<BasementRecordManager>();

    BasementRecord Record => _run.World.Project.Resolve<BasementRecord>();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void The_factory_makes_up_for_the_hours_away_but_not_for_all()
    {
        // The stock of raw fuel is large enough that the limit on hours, and not a lack of fuel,
        // decides the result.
        _run.Player.AddFloatResourceWithType(ResourceType.RawFuel, 0, 10_000, 0, "test");
        // The first claim sets the time from which the factory counts, so the numbers taken next
        // start from a clean point.
        Base.ClaimAllResource();
        long begun = Record.FactoryRecord.LastTimeUpdateClaim;
        float rate = Base.GetAmountProcessedInConstTime(ResourceType.FuelResource), before = Fuel(), raw = _run.Player.GetRawFuel();
        Skip(100 * Hour);
        Base.ClaimAllResource();
        Base.ClaimAllResource();
        // Of the 100 hours away 48 are paid, as fuel gained and raw fuel used. The second claim
        // adds nothing, because the first has moved the time on.
        Assert.Equal((before + 48 * rate, raw - 48 * rate), (Fuel(), _run.Player.GetRawFuel()));
        // The time moves by all 100 hours, so the 52 unpaid ones are gone and cannot be claimed
        // later.
        Assert.Equal(begun + 100 * Hour, Record.FactoryRecord.LastTimeUpdateClaim);

        float Fuel() => _run.Player.GetResourceWithTypeFloat(ResourceType.FuelResource);
    }

    [Fact]
    public void The_factory_goes_on_as_soon_as_the_machine_has_slept()
    {
        Base.GoOnWorking();
        long begun = Record.FactoryRecord.LastTimeUpdateClaim;
        Skip(5 * Hour);
        // No claim is called here. The running loop has to find the gap of five hours by itself
        // and move the time on.
        _run.Run(61);
        Assert.Equal(begun + 5 * Hour, Record.FactoryRecord.LastTimeUpdateClaim);
    }

    [Fact]
    public void A_new_day_brings_other_deployments_and_leaves_those_under_way()
    {
        Base.CheckNewDayInBarrack();
        var first = Record.BarrackRecord.GetListDeployment()[0];
        var staff = Hire(60);
        Base.ActiveDeployment(first.ID, [staff], 0.5f, 10);
        Assert.Equal(StaffState.ON_MISSION, staff.State);
        // A second check on the same day must not disturb the deployment that has just begun.
        Base.CheckNewDayInBarrack();
        Skip(24 * Hour);
        _run.Run(2);
        var offers = Record.BarrackRecord.GetListDeployment();
        // The deployment under way keeps its place at the head of the list, as the same object and
        // not as a copy.
        Assert.Same(first, offers[0]);
        // No type may be offered twice, nor may a new offer repeat the type of the one still
        // running.
        Assert.Equal(offers.Count, offers.Select(each => each.TypeID).Distinct().Count());
        Assert.Equal((1, 1), (Base.GetDeploymentCanDoLeft(), Base.GetNumberCompletedDeployment()));
    }

    /// <summary>
    /// The draw is set against whole percents: at 99.9 a draw of 98 succeeds and 99 fails. The last
    /// row guards the way through a fraction: 53 is passed as 0.53, and a draw of 52 must still
    /// succeed, which it would not if rounding had cut the rate to 52.
    /// </summary>
    [Theory]
    [InlineData(98, 99.9f, true)]
    [InlineData(99, 99.9f, false)]
    [InlineData(52, 53, true)]
    public void Only_a_deployment_that_succeeds_brings_rewards(int draw, float rate, bool isSuccess)
    {
        Base.CheckNewDayInBarrack();
        var deployment = Record.BarrackRecord.GetListDeployment()[0];
        var staff = Hire(60);
        Base.ActiveDeployment(deployment.ID, [staff], rate / 100, 0);
        // The draw is queued right before the claim, so that nothing earlier in the test can use
        // it up.
        _run.Chance.Add(draw);
        Base.ClaimRewardDeployment(deployment.ID, out var rewards, out var reports, out bool succeeded);
        Assert.Equal(isSuccess, succeeded);
        Assert.Equal(isSuccess, rewards.Count > 0);
        if (!isSuccess) Assert.Empty(reports);
        Assert.Equal(StaffState.AVAILABLE, staff.State);
        // A deployment pays once. Claiming it again reports failure and gives an empty list, also
        // after a success.
        Base.ClaimRewardDeployment(deployment.ID, out rewards, out _, out succeeded);
        Assert.False(succeeded);
        Assert.Empty(rewards);
    }

    [Fact]
    public void Who_is_hurt_comes_back_to_work_when_healed()
    {
        var staff = Hire(60);
        Assert.True(Base.AddStaffToMedicalBay(staff, StaffState.INJURED, _run.Now));
        Assert.Equal((FacilityType.MedicalBay, 0), (staff.Facility, staff.UsingPoint));
        // An illness that began 200 hours ago would already be over, as 168 hours are enough to
        // heal, so this one is not admitted. The single discharge counted below fits that.
        Assert.False(Base.AddStaffToMedicalBay(Hire(50), StaffState.ILL, _run.Now - 200 * Hour));
        Base.DischargeInjuredStaff(out int early);
        Skip(168 * Hour);
        Base.DischargeInjuredStaff(out int discharged);
        Assert.Equal((0, 1, FacilityType.Barrack, StaffState.AVAILABLE), (early, discharged, staff.Facility, staff.State));
    }

    [Fact]
    public void A_patient_of_whom_no_record_tells_goes_back_to_work()
    {
        // The state is written without a matching medical record, so no discharge could ever free
        // this person. Loading the tables and beginning the duties has to repair it.
        var staff = Hire(60);
        (staff.Facility, staff.State) = (FacilityType.MedicalBay, StaffState.ILL);
        _run.LoadTables();
        Base.BeginDuties();
        Assert.Equal((FacilityType.Barrack, StaffState.AVAILABLE), (staff.Facility, staff.State));
    }

    [Fact]
    public void A_node_can_be_crafted_once_all_before_it_were()
    {
        var tree = Base.GetCraftItemCollectionWithType(ItemType.Drone);
        var (first, second) = (Base.GetCraftItemRecord(tree[0]), Base.GetCraftItemRecord(tree[1]));
        Base.ScanUnlockableCraftItems();
        Assert.Equal((CraftItemState.PENDING, CraftItemState.LOCK), (first.State, second.State));
        // A node that is still being crafted does not open the next one; the update has to be
        // repeated once the state is CRAFTED.
        Base.SetStateToCraftItem(first.ID, CraftItemState.CRAFTING);
        Base.UpdateOutgoingNodeRecords(tree[0]);
        Assert.Equal(CraftItemState.LOCK, second.State);
        Base.SetStateToCraftItem(first.ID, CraftItemState.CRAFTED);
        Base.UpdateOutgoingNodeRecords(tree[0]);
        Assert.Equal(CraftItemState.PENDING, second.State);
    }

    [Fact]
    public void A_supplement_can_be_had_once_all_that_it_needs_are_unlocked()
    {
        // The test relies on the table's order: the second node needs the first.
        var nodes = Base.GetAllSupplementItemDatas();
        var needed = Base.CreateNewSupplementItemRecord(nodes[0], FacilityType.Factory);
        var next = Base.CreateNewSupplementItemRecord(nodes[1], FacilityType.Factory);
        Base.ScanUnlockableSupplementItem(FacilityType.Factory);
        Assert.Equal((SupplementItemState.PENDING, SupplementItemState.LOCK), (needed.State, next.State));
        Base.SetStateToFactorySupplementItem(needed, SupplementItemState.UNLOCKED);
        // Unlocking a node does not reach its followers by itself in this test; the scan is run
        // again to find them.
        Base.ScanUnlockableSupplementItem(FacilityType.Factory);
        Assert.Equal(SupplementItemState.PENDING, next.State);
    }

    /// <summary>
    /// The highest of the four values decides, wherever it stands. Ten is the last value of E and
    /// 11 the first of D, and a value as large as 9999 still ends at SPP.
    /// </summary>
    [Theory]
    [InlineData(10, RankType.E)]
    [InlineData(11, RankType.D)]
    [InlineData(9999, RankType.SPP)]
    public void The_best_value_makes_the_rank(int best, RankType rank) => Assert.Equal((int)rank, Base.GetRankStaffWithStat([1, best, 1, 1]));

    [Fact]
    public void Staff_of_every_rank_can_be_rolled_and_drawn()
    {
        for (int rank = 0; rank <= (int)RankType.SPP; rank++) Assert.InRange(Base.CreateNewStaffWithRank(rank, 0, -1).Rank, 0, (int)RankType.SPP);
        for (int playerRank = 0; playerRank < 5; playerRank++) Assert.All(Base.CreateNewStaff(playerRank).StatPoints, point => Assert.True(point > 0));
        foreach (var banner in _run.World.Project.Resolve<GachaBlueprint>())
        {
            var rewards = Base.StaffGacha(out var drawn, banner.ID, 10);
            // Ten draws bring eleven rewards.
            Assert.Equal(11, rewards.Length);
            // The next free id is asked for after the draw and still equals the first drawn one,
            // so the drawn staff have successive ids but are not yet saved.
            Assert.Equal(Enumerable.Range(Base.GetNextStaffID(), drawn.Count), drawn.Select(each => each.Staff.ID));
        }
    }

    StaffRecord Hire(int barrackPoints)
    {
        var staff = new StaffRecord(false, [barrackPoints, 1, 1, 1], 2) { ID = Base.GetNextStaffID(), Passive = -1 };
        Base.SaveNewStaff(staff);
        return staff;
    }

    void Skip(int seconds) => _run.World.Project.Resolve<TimeUpdater>().Skip(TimeSpan.FromSeconds(seconds));
}
