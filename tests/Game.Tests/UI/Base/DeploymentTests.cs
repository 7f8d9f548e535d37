/*
 * Checks the rules for sending staff away from the base: the odds, the choice of a group, the
 * sending and the report afterwards. The odds, grouping and merging tests work on plain values,
 * while the others go through Base and its Barrack record in a fresh PlayerRun, because xUnit
 * builds a new instance of the class for each test. Where a test needs deployments,
 * CheckNewDayInBarrack has to run first, since it fills the list they are taken from. Chance is
 * then loaded with fixed draws, so that a report comes out the same on each run.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Base;

/// <summary>Who can be sent, what that promises, and what is told when they are back.</summary>
public sealed class DeploymentTests : IDisposable
{
    readonly PlayerRun _run = new();

    BasementRecordManager Base => _run.World.Project.Resolve<BasementRecordManager>();

    BarrackRecord Barrack => Base.GetBarrackRecord();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(0, 100, 0)]
    [InlineData(50, 100, 0.32f)]
    [InlineData(100, 100, 0.67f)]
    [InlineData(150, 100, 0.87f)]
    [InlineData(200, 100, 0.96f)]
    [InlineData(300, 100, 1)]
    [InlineData(0, 0, 1)]
    public void The_stronger_side_is_likelier_to_win(int power, int enemy, float rate) =>
        Assert.Equal(rate, DeploymentOdds.GetSuccessRate(power, enemy), 0.0001f);

    [Theory]
    [InlineData(0, 40)]
    [InlineData(0.67f, 20)]
    [InlineData(0.8f, 10)]
    [InlineData(1, 0)]
    public void Who_is_likely_to_win_loses_fewer_people(float success, int loss) =>
        Assert.Equal(loss, DeploymentOdds.GetStaffLossRate(success, [0, 10, 20, 40]));

    /// <summary>
    /// A power of 900 against 100 would win for certain, as 300 against 100 already does, so 0.8
    /// can come only from CapSuccess, which is given in percent.
    /// </summary>
    [Fact]
    public void No_group_is_surer_than_the_deployment_allows() =>
        Assert.Equal(0.8f, DeploymentOdds.Of(new DeploymentData { CombatPower = 100, CapSuccess = 80, StaffLoss = [5] }, 900).SuccessRate);

    [Fact]
    public void A_group_is_filled_from_below_but_led_by_its_rank()
    {
        Hire(RankType.E, 10);
        Hire(RankType.D, 20);
        Hire(RankType.D, 18);
        Hire(RankType.B, 46);
        // The second place goes to the weakest person of the asked rank, 18, and the first to one
        // D or B: 18 + 20 = 38 and 18 + 46 = 64. The E with 10 is below the asked rank and adds to
        // neither sum.
        var presets = StaffPresets.Find(Base, new DeploymentData { Rank = (int)RankType.D, StaffReq = 2 }).Cast<DataPreset>().ToArray();
        Assert.Equal(["rank_x 38", "rank_x 64"], presets.Select(preset => $"{preset.name} {preset.power}"));
    }

    [Fact]
    public void A_deployment_is_sent_once_and_only_with_people_who_are_free()
    {
        Base.CheckNewDayInBarrack();
        int first = Barrack.GetListDeployment()[0].ID, second = Barrack.GetListDeployment()[1].ID;
        StaffRecord[] group = [Hire(RankType.D, 20)];
        Assert.True(Base.SendDeployment(first, group, 0.5f, 10));
        Assert.False(Base.SendDeployment(first, group, 0.5f, 10));
        // One more deployment is allowed here, so the next refusal can come only from the group,
        // which is still away.
        Base.AddDeploymentCanDo(1);
        Assert.False(Base.SendDeployment(second, group, 0.5f, 10));
        // A refused sending uses up nothing, so the added one is still left. The next sending
        // takes it, and the third deployment then fails although its person is free.
        Assert.Equal(1, Base.GetDeploymentCanDoLeft());
        Assert.True(Base.SendDeployment(second, [Hire(RankType.D, 20)], 0.5f, 10));
        Assert.False(Base.SendDeployment(Barrack.GetListDeployment()[2].ID, [Hire(RankType.D, 20)], 0.5f, 10));
    }

    [Fact]
    public void People_to_whom_the_same_has_happened_share_a_row_and_the_worst_comes_first()
    {
        DeploymentStaffReportData[] staff =
        [
            Lost(StaffState.DEATH, RankType.C), Lost(StaffState.INJURED, RankType.A), Lost(StaffState.DEATH, RankType.C),
            Lost(StaffState.AVAILABLE, RankType.B),
        ];
        // Rows merge when state and rank are both equal, so the two dead of rank C become one row
        // with quantity 2. The order follows how bad the state is and not the rank, which is why
        // the A comes after the C.
        var rows = DeploymentClaim.Merge(staff, "");
        Assert.Equal(["DEATH C 2", "INJURED A 1", "AVAILABLE B 1"], rows.Select(row => $"{row.state} {row.rank} {row.quantity}"));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(99, false)]
    public void A_report_counts_the_rows_below_its_heading(int draw, bool isSuccess)
    {
        Base.CheckNewDayInBarrack();
        var deployment = Barrack.GetListDeployment()[0];
        Base.SendDeployment(deployment.ID, [Hire(RankType.D, 20)], 0.5f, 0);
        // The draw is set against the success rate of 0.5: 0 wins and 99 loses. It has to be
        // queued before GetReportReward, which uses it.
        _run.Chance.Add(draw);
        var rows = Base.GetReportReward(deployment, out bool succeeded);
        var heading = Assert.IsType<CompleteDeploymentData>(rows[0]);
        Assert.Equal((isSuccess, isSuccess), (succeeded, heading.isSuccess));
        // Two rows are not rewards, the heading at the start and the SpaceAttachmentData at the
        // end, so a lost deployment has exactly these two and a quantity of 0.
        Assert.Equal(rows.Count - 2, heading.rewardQuantity);
        Assert.Equal(isSuccess, heading.rewardQuantity > 0);
        Assert.IsType<SpaceAttachmentData>(rows[^1]);
        // Making the report also takes the deployment off the list.
        Assert.DoesNotContain(deployment, Barrack.GetListDeployment());
    }

    [Fact]
    public void Nobody_is_said_to_join_a_base_without_room()
    {
        Base.CheckNewDayInBarrack();
        var deployment = Barrack.GetListDeployment()[0];
        // Without a staff reward in this deployment the last assertion would hold for the wrong
        // reason.
        Assert.Contains(Base.GetDetailDeploymentData(deployment.TypeID).Reward, static reward => reward.Type == ResourceType.Staff);
        for (int i = 0; i < 500; i++)
            Base.SaveNewStaff(new StaffRecord(false, [200, 200, 200, 200], (int)RankType.S) { ID = Base.GetNextStaffID(), Passive = -1 });
        // Success is certain and the loss is 0, so a staff row in the report could only tell of
        // somebody who joins.
        Base.SendDeployment(deployment.ID, [Hire(RankType.S, 200)], 1, 0);
        _run.Chance.Add(0, 0, 0, 0, 0);
        Assert.DoesNotContain(Base.GetReportReward(deployment, out _), static row => row is DeploymentStaffReportData);
    }

    /// <summary>
    /// Makes a person whose first stat is the given number and saves them at once, so that Base
    /// knows them before they are grouped or sent. The preset powers above are sums of this first
    /// stat.
    /// </summary>
    StaffRecord Hire(RankType rank, int barrackPoints)
    {
        var staff = new StaffRecord(false, [barrackPoints, 1, 1, 1], (int)rank) { ID = Base.GetNextStaffID(), Passive = -1 };
        Base.SaveNewStaff(staff);
        return staff;
    }

    static DeploymentStaffReportData Lost(StaffState state, RankType rank) => new() { state = state, rank = rank, quantity = 1 };
}
