/*
 * Runs the display of a mission played against the clock and reports how it went. BindData ties
 * the presenter to its signals: each timer signal updates Duration and the clock, and damage to an
 * enemy hides the rule if it still shows. When the mission ends, EndDelay plans the victory banner
 * and returns the delay it was timed against. Result is built anew at each read from the level
 * state and the first quest's counter, while the view holds the controls and their effects.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.Battle.Missions.Timed;

namespace Drellix.Game.UI.Battle;

/// <summary>What stands over a mission against the clock.</summary>
[ScreenInfo("ScreenHUD")]
public sealed class MissionHUDPresenter(
    SignalBus signalBus, IScreenManager screenManager, IClientLog clientLog, PlayerCombat playerCombat, GameSettings gameSettings,
    GameClientTracker tracker, MissionBlueprint missions, QuestBlueprint quests, QuestTracker questTracker)
    : AMissionHUDPresenter<MissionHUDView>(signalBus, screenManager, clientLog, playerCombat, gameSettings, tracker, missions)
{
    /// <summary>Seconds that flash one by one.</summary>
    const int LastSeconds = 10;

    /// <summary>Seconds after which the banner comes at the latest.</summary>
    const float BannerDelay = 4.5f;

    /// <summary>Whoever is in time gets the same points.</summary>
    const int Percent = 10, Milestones = 3;

    protected override MissionResultModel Result => new()
    {
        percentMission = Percent,
        milestone = LevelManager.Instance.State == LevelState.Victory ? Milestones : 0,
        percentShown = GetShare(),
    };

    public override void BindData()
    {
        base.BindData();
        Listen<MissionTimerSignal>(OnSecond);
        Listen<EnemyGotDmgSignal>(OnFirstHit);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.GoTimer.SetActive(LevelRecord.Timer > 0);
        View.TxtTimer.Text = Figures.Seconds(LevelRecord.Timer);
        // Without a quest, or with an empty text for it, the rule keeps the text the view already
        // has.
        if (LevelRecord.Quests is [var first, ..] && quests.GetStringQuest(first) is { Length: > 0 } goal) View.TxtRule.Text = goal;
    }

    protected override float EndDelay(bool isWon)
    {
        if (!isWon) return ResultDelay;
        float delay = MathF.Max(View.EndingTime, ResultDelay);
        // A win with a delay of 6 seconds shows the banner after 4.5, one with a delay of 4 shows
        // it with no wait, so the banner is due before the delay has run out.
        View.Later(Wait.Seconds(delay > BannerDelay ? BannerDelay : 0), ShowAccomplished);
        return delay;
    }

    void ShowAccomplished()
    {
        View.GoAccomplished.Show();
        AudioManager.Play2DSfx("accomplish");
    }

    /// <summary>Whoever fights has read it.</summary>
    void OnFirstHit()
    {
        if (View.GoRule.IsActive) View.GoRule.Hide();
    }

    void OnSecond(MissionTimerSignal signal)
    {
        Duration = signal.Duration;
        if (signal.Left >= 0) View.TxtTimer.Text = Figures.Seconds(signal.Left);
        if (signal.Left <= LastSeconds) View.WarnOfTime();
    }

    /// <summary>Percent of the first quest.</summary>
    float GetShare()
    {
        if (LevelRecord.Quests is not [var first, ..] || questTracker.GetQuest(first) is not { } quest) return 0;
        if (quest.IsComplete) return 100;
        float goal = quests.GetQuestValue(first);
        // Only a complete quest gives 100: a count of 30 out of 40 gives 75, and 399 out of 400 is
        // held at 99. A goal of 0 gives 0 instead of a division by zero.
        return goal > 0 ? Math.Min(99, 100 * quest.CounterInt / goal) : 0;
    }
}

public sealed class MissionHUDView : AMissionHUDView
{
    [Setting] public Label TxtTimer { get; private set; }
    [Setting] public SceneObject GoTimer { get; private set; }
    [Setting("The banner of a victory.")] public SceneObject GoAccomplished { get; private set; }
    [Setting("Goals and the cards of the squad.")] MissionHUD _missionHUD;

    /// <summary>Each of the last seconds flashes.</summary>
    public void WarnOfTime()
    {
        // The colour is set before the tween starts, so each flash begins at the warning tone and
        // fades to white.
        TxtTimer.Colour = HudTones.Bad;
        TxtTimer.ColourTo(Colour.White, 0.4f).WithEase(Ease.InQuart);
    }

    public override void ChangeSide(bool isLeft)
    {
        base.ChangeSide(isLeft);
        _missionHUD.ChangeSide(isLeft);
    }
}
