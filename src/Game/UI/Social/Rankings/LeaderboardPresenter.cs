/*
 * Offers one button for each kind of ranking and opens RankingPresenter with the chosen board.
 * Power and achievements open directly, missions only after enough levels have been passed, and
 * the duel button just shows a message. It keeps no state, so BindData has nothing to do.
 */
namespace Drellix.Game.UI.Social;

/// <summary>The ways to the rankings.</summary>
[ScreenInfo("Leaderboard")]
public sealed class LeaderboardPresenter(SignalBus signalBus, IScreenManager screens, UserRecordManager player)
    : BaseScreenPresenter<LeaderboardView>(signalBus)
{
    /// <summary>Levels won before the missions open.</summary>
    const int LevelsBeforeMissions = 9;

    public override void BindData()
    {
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.PowerBtn.OnClick.Add(() => Open(LeaderBoardType.Power));
        View.AchievementBtn.OnClick.Add(() => Open(LeaderBoardType.Achievement));
        View.MissionBtn.OnClick.Add(OpenMissions);
        View.PvpBtn.OnClick.Add(() => ToastManager.Say(ScriptLocalization._feature_coming_soon));
    }

    void OpenMissions()
    {
        // Asked at each tap, so progress made since the screen opened counts: 8 passed levels
        // bring the notice, 9 open the board.
        if (player.GetMaxPassedLevel() >= LevelsBeforeMissions) Open(LeaderBoardType.Mission);
        else
            screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(
                new NoticeModel { title = ScriptLocalization.notice, content = ScriptLocalization.locked_mission });
    }

    /// <summary>
    /// ExtraTab keeps its default of 0, so the mission ranking opens with the first mission.
    /// </summary>
    void Open(LeaderBoardType board) => screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel { Type = board });
}

public sealed class LeaderboardView : BaseView
{
    [Setting] public Button CloseBtn { get; private set; }

    [Setting] public Button PowerBtn { get; private set; }

    [Setting] public Button AchievementBtn { get; private set; }

    [Setting] public Button MissionBtn { get; private set; }

    [Setting] public Button PvpBtn { get; private set; }
}
