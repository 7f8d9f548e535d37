/*
 * Plays the popups for tasks, achievements and account levels from the home screen, and checks
 * that rewards are paid once and progress is counted in the right day and week. Open shows a popup
 * and returns its scene object, in which the tests find buttons by object name and click them.
 * Frames must pass after most clicks before the view is read. Two tests need no screen and check
 * only the sorting of tasks and the text of a ranking range. The alias makes TaskStatus the game's
 * own type instead of the one in System.Threading.Tasks.
 */
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.Tests.UI.Social;

public sealed class TaskTests : HomeRun
{
    [Fact]
    public void The_reward_for_the_first_login_comes_once_and_counts_for_the_week()
    {
        OpenHome();
        int energy = Player.GetEnergy();
        var button = Open<PlayerTaskPresenter, PlayerTaskView>().GetAllBelow<Button>().First(each => each.Object.Name == "statusButton");
        // Two clicks without a frame between them, so the second meets a button that has not been
        // redrawn. Only one may pay: 20 energy and 1 for the week.
        button.Click();
        button.Click();
        Game.World.Loop.Frames(2);
        Player.GetWeeklyMissionProgressAndStatus(0, out int weekly, out _, out _);
        Assert.Equal((energy + 20, 1), (Player.GetEnergy(), weekly));
    }

    [Fact]
    public void The_tasks_of_a_new_day_are_counted_anew()
    {
        OpenHome();
        var popup = Open<PlayerTaskPresenter, PlayerTaskView>();
        var view = popup.Get<PlayerTaskView>()!;
        popup.GetAllBelow<Button>().First(each => each.Object.Name == "statusButton").Click();
        Game.World.Loop.Frames(2);
        // Kept now, because the same label is overwritten when the day changes.
        string claimed = view.TextCompleted.Text;
        // One day back in seconds, so that the signal finds a login from yesterday. The label is
        // read right after the signal, without a frame between.
        Game.Get<UserRecord>().Data.Time.LastLoginTimestamp -= 86400;
        Game.Signals.Fire<DayChangedSignal>();
        Assert.Equal(("Complete: 1/9", "Complete: 0/9"), (claimed, view.TextCompleted.Text));
    }

    [Fact]
    public void The_week_counts_what_was_claimed_since_it_was_last_looked_at()
    {
        OpenHome();
        var view = Open<PlayerTaskPresenter, PlayerTaskView>().Get<PlayerTaskView>()!;
        // The week is shown once before the claim, so its tab already holds the old count when it
        // is opened again.
        Look(1);
        Look(0);
        view.Object.GetAllBelow<Button>().First(each => each.Object.Name == "statusButton").Click();
        Look(1);
        Assert.Contains("1/30", view.TabViews[1].Object.GetAllBelow<Label>().Select(label => label.Text));

        void Look(int tab)
        {
            view.Tabs[tab].Click();
            Game.World.Loop.Frames(2);
        }
    }

    [Fact]
    public void The_week_stays_open_under_another_window_but_not_until_the_next_visit()
    {
        OpenHome();
        var screens = Game.Get<IScreenManager>();
        var popup = Game.WaitFor(screens.OpenScreen<PlayerTaskPresenter>())!;
        popup.View.Tabs[1].Click();
        // A window on top only hides the popup, which keeps its tab. Closing the popup itself ends
        // the visit, and the next one starts at tab 0.
        Game.WaitFor(screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel()));
        Game.RunUntil(() => popup.ScreenStatus == ScreenStatus.Hide);
        screens.CloseCurrentScreen();
        Assert.True(popup.View.TabViews[1].Object.IsActive);
        screens.CloseCurrentScreen();
        Game.WaitFor(screens.OpenScreen<PlayerTaskPresenter>());
        Assert.True(popup.View.TabViews[0].Object.IsActive);
    }

    [Fact]
    public void What_can_be_claimed_leads_the_list()
    {
        TaskStatus[] states = [TaskStatus.Doing, TaskStatus.Complete, TaskStatus.Received, TaskStatus.Complete, TaskStatus.New];
        // Complete comes first, with the higher ID ahead (3 before 1), then the open tasks 0 and
        // 4, and what was received (2) goes last.
        Assert.Equal([3, 1, 0, 4, 2], Enumerable.Range(0, states.Length).OrderBy(id => TaskOrder.Of(states[id], id)));
    }

    [Fact]
    public void People_who_are_a_reward_join_the_base()
    {
        OpenHome();
        var basement = Game.Get<BasementRecordManager>();
        int before = basement.GetAllStaff().Count;
        // The coins are there to show that they add nobody: only the staff entry counts, by its
        // amount of 2.
        Game.World.Scenes.Active.Container.Resolve<StaffRewards>().Receive([new(ResourceType.Coin, 0, 9), new(ResourceType.Staff, 3, 2)], shows: false);
        Assert.Equal(before + 2, basement.GetAllStaff().Count);
    }

    [Fact]
    public void The_reward_of_an_account_level_is_given_once()
    {
        OpenHome();
        for (int level = 0; level < 6; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 3);
        // The first account level earns nothing, hence one less than the level reached.
        int cash = Player.GetCash(), reached = Player.GetPlayerLevel() - 1;
        var buttons = Open<AccountLvBonusPresenter, AccountLvBonusView>().GetAllBelow<Button>().Where(each => each.Object.Name == "receiveBtn").ToArray();
        // Each button is clicked twice, yet a level may pay its 100 cash only once.
        foreach (var button in buttons.Concat(buttons)) button.Click();
        // Without this check the test would pass with no buttons at all.
        Assert.True(reached > 0 && buttons.Length == reached, $"{reached} levels, {buttons.Length} buttons");
        Assert.Equal(cash + 100 * reached, Player.GetCash());
    }

    /// <summary>
    /// A bound belongs to the range it opens: 5 gives 5-10%. Exactly 100 has no range and gives no
    /// text.
    /// </summary>
    [Theory]
    [InlineData(0.5f, "1%")]
    [InlineData(5, "5-10%")]
    [InlineData(99.5f, "80-100%")]
    [InlineData(100, "")]
    public void A_place_in_a_ranking_is_told_by_its_range(float percent, string range) => Assert.Equal(range, MyRankInfoCell.RangeOf(percent));

    /// <summary>Gives what the popup shows.</summary>
    SceneObject Open<TPresenter, TView>() where TPresenter : class, IScreenPresenter where TView : Component
    {
        Game.Get<IScreenManager>().OpenScreen<TPresenter>();
        Game.RunUntil(() => Game.World.Scenes.FindFirst<TView>() is not null);
        // The view exists before its rows do, so it gets time to fill.
        Game.World.Loop.Frames(30);
        return Game.World.Scenes.FindFirst<TView>()!.Object;
    }

    [Fact]
    public void An_achievement_that_was_claimed_with_all_others_pays_no_second_time()
    {
        var row = Game.Get<AchievementBlueprint>().First(static each => each.TaskType == TaskType.CollectVehicle);
        // Progress reaches the goal of the entry at index 1, so there is something to claim once
        // the popup opens.
        Player.UpdateAchievementRecord(row.ID, row.LevelRecords[1].MaxProgress, TaskStatus.Complete, -1);
        OpenHome();
        var view = Game.WaitFor(Game.Get<IScreenManager>().OpenScreen<PlayerAchievementPresenter>())!.View;
        Game.World.Loop.Frames(5);
        view.ReceiveAllBtn.Click();
        // Read after the common claim, so that any point from the single buttons below would show.
        int points = Player.GetAchievementPoints();
        foreach (var button in view.Object.GetAllBelow<Button>())
            if (button.Object.Name == "statusButton") button.Click();
        Assert.Equal(points, Player.GetAchievementPoints());
    }
}
