namespace Drellix.Game.Tests.UI.Base;

/// <summary>The screens of the base over the home scene, used as a player does, with a clock that jumps.</summary>
public sealed class BaseScreenTests : HomeRun
{
    const string Where = "test";

    IScreenManager Screens => Game.Get<IScreenManager>();

    BasementRecordManager Base => Game.Get<BasementRecordManager>();

    [Fact]
    public void People_are_sent_out_and_fetched_once()
    {
        OpenBase();
        var barrack = Game.WaitFor(Screens.OpenScreen<BarrackPresenter>())!;
        Frames(3);
        barrack.View.ConfirmBtn.Button.Click();
        Frames(20);
        barrack.View.DispatchBtn.Click();
        barrack.View.DispatchBtn.Click();
        Assert.Equal(0, Base.GetDeploymentCanDoLeft());
        Assert.Single(Base.GetBarrackRecord().GetListDeployment(), deployment => deployment.State == DeploymentState.PROCESSING);

        Game.Get<TimeUpdater>().Skip(TimeSpan.FromHours(10));
        Frames(90);
        Assert.True(barrack.View.ReceiveAllBtn.Button.Interactable);
        int left = Base.GetBarrackRecord().GetListDeployment().Count;
        barrack.View.ReceiveAllBtn.Button.Click();
        barrack.View.ReceiveAllBtn.Button.Click();
        Frames(3);
        Assert.Equal(left - 1, Base.GetBarrackRecord().GetListDeployment().Count);
        var report = Screens.GetPresenterByType<DeploymentReportPresenter>()!;
        Assert.Single(report.View.ReportList.Data.OfType<CompleteDeploymentData>());
        report.View.BtnYes!.Click();
        Frames(3);
        Assert.False(barrack.View.ReceiveAllBtn.Button.Interactable);
        Assert.Equal("", Game.Errors);
    }

    void OpenBase()
    {
        ResourceType[] kinds = [ResourceType.FuelResource, ResourceType.CommonMetal, ResourceType.PreciousMetal, ResourceType.Cash];
        foreach (var kind in kinds) Player.AddResourceWithType(kind, 0, 20_000, 0, Where);
        for (int i = 0; i < 30; i++) Base.SaveNewStaff(Base.CreateNewStaffWithRank(i % 7, 0, -1));
        Base.CheckNewDayInBarrack();
        OpenHome();
    }

    void Frames(int count) => Game.World.Loop.Frames(count);
}
