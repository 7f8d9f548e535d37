/*
 * Runs the result screen of a mission inside a battle scene and counts the checked goals at three
 * moments: before the bar moves, while it fills and just after a tap.
 */
using Drellix.Game.Tests.Battle;

namespace Drellix.Game.Tests.UI.Battle;

public sealed class MissionResultTests
{
    [Fact]
    public void Goals_are_checked_as_the_bar_passes_them_and_all_at_once_after_a_tap()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        var screens = run.World.Project.Resolve<IScreenManager>();
        screens.OpenScreen<ScreenResultOuttroMissionPresenter, MissionResultModel>(new MissionResultModel());
        run.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroMissionPresenter>, 10);
        run.Run(3);
        var view = screens.GetPresenterByType<ScreenResultOuttroMissionPresenter>()!.View;
        // The bar ends at 70 percent: it passes 0.2 and 0.6 but not 0.9, so two checks are the
        // most that can appear.
        view.ShowGoals([(0.2f, ""), (0.6f, ""), (0.9f, "")], reached: 2, percent: 70);
        view.Reveal();
        Assert.Equal(0, CountChecks());
        run.Run(0.4f);
        Assert.Equal(1, CountChecks());
        run.World.Input.PressPointer(default);
        run.Run(0.05f);
        Assert.Equal(2, CountChecks());

        // A goal counts as checked once a ClaimIcon exists below its milestone.
        int CountChecks() => view.Object.GetAllBelow<MissionMilestone>().Count(static goal => goal.Object.GetBelow<ClaimIcon>() is not null);
    }
}
