namespace Drellix.Game.Tests.UI.Home;

public sealed class ReceivingTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void A_new_thing_can_be_closed_once_it_is_shown_and_each_time_anew()
    {
        OpenHome();
        var answers = new List<bool>();
        for (int i = 1; i <= 2; i++)
        {
            var model = new ReceiveItemModel { tmpName = "Needle", callback = answers.Add };
            var view = Game.WaitFor(Screens.OpenScreen<ReceivedItemPresenter, ReceiveItemModel>(model))!.View;
            Game.World.Loop.Frames(60);
            Assert.False(view.IsRevealed);
            Assert.False(view.BtnYes!.Object.IsActive);
            Game.World.Loop.Frames(20);
            Assert.True(view.IsRevealed);
            view.BtnYes!.Click();
            Assert.Equal(i, answers.Count);
            Game.World.Loop.Frames(3);
            Assert.False(Screens.PresenterIsShowing<ReceivedItemPresenter>());
        }
        Assert.DoesNotContain(false, answers);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Rewards_take_the_cells_of_their_kind_and_use_them_again()
    {
        OpenHome();
        Assert.Equal((5, 5), Show(5));
        Assert.Equal((3, 5), Show(3));
        Assert.Equal("", Game.Errors);

        (int Shown, int All) Show(int count)
        {
            var kinds = Enumerable.Range(1, count).Select(i => i == 1 ? ResourceType.Staff : ResourceType.Coin);
            ResourceRecord[] rewards = [.. kinds.Select(kind => new ResourceRecord { Type = kind, Amount = 1 })];
            var view = Game.WaitFor(Screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel { resources = rewards }))!.View;
            Screens.CloseCurrentScreen();
            Assert.True(Screens.PresenterIsShowing<RewardInfoPresenter>());
            Game.World.Loop.Frames(90);
            var cells = view.Object.GetAllBelow<ADataInfo>(withInactive: true);
            int shown = cells.Count(cell => cell.Object.IsActive);
            Screens.CloseCurrentScreen();
            Game.World.Loop.Frames(3);
            Assert.False(Screens.PresenterIsShowing<RewardInfoPresenter>());
            return (shown, cells.Count());
        }
    }

    [Theory]
    [InlineData(ResourceType.LimitBreakHammer, "OK", true, false)]
    [InlineData(ResourceType.EvoEngine, "To the missions", false, true)]
    [InlineData(ResourceType.Booster, "OK", false, false)]
    public void A_resource_says_where_there_is_more(ResourceType type, string way, bool canCancel, bool hasSecond)
    {
        OpenHome();
        var view = Game.WaitFor(Screens.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = type }))!.View;
        Assert.Equal((way, canCancel, hasSecond), (view.GoToTMP.Text, view.CancelBtn.Object.IsActive, view.GoTo1Btn.Object.IsActive));
    }
}
