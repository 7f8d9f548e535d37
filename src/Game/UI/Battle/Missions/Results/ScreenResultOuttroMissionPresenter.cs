/*
 * Fills the result view once from the model, the mission tables and the state of the level, and
 * leaves by the map button. BindData settles first whether the level was won, since texts,
 * rewards, points and the way home all depend on it. Filling the bar and the rewards is left to
 * the outro, which gets the view's Reveal as its completion action. Ranking points come later
 * still, when the server's reply replaces the placeholder.
 */
using System.Globalization;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Battle;

/// <summary>Closes a mission: shows its outcome and what it has paid, and leads back to the missions.</summary>
[ScreenInfo("MissionResultOuttro")]
public sealed class ScreenResultOuttroMissionPresenter(
    SignalBus signalBus, SceneDirector sceneDirector, GameClientTracker tracker, GameDataManager values, MissionBlueprint missions,
    QuestBlueprint quests, PlayerItemReceiver receiver, ResourceIconSO icons, ServerSettings server, NetworkMessageManager network)
    : BaseScreenPresenter<MissionResultOuttroView, MissionResultModel>(signalBus), IBattleResult
{
    /// <summary>Percent of the victories after which the player is asked how he likes the game.</summary>
    const int RatingRate = 12;

    const string Unknown = "...";

    bool _result, _isShown;

    int MissionID => tracker.CurrentMission;

    int LevelID => tracker.CurrentLevelMission;

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.MapBtn.OnClick.Add(OnClickMap);
    }

    protected override void BindData(MissionResultModel model)
    {
        // Binding again would send the points message to the server a second time, so only the
        // first call does anything.
        if (_isShown) return;
        _isShown = true;
        _result = LevelManager.Instance.State == LevelState.Victory;
        GameBooster.SetNormal();
        var rewards = values.GetMissionRewards(MissionID, LevelID);
        // The cast drops the fraction: 79.9 is read, and drawn on the bar, as 79.
        int percent = (int)(model.percentShown ?? model.percentMission);
        View.Pictures.Show(MissionID, LevelID);
        View.MissionRuleTMP.Text = missions.GetResultMissionDes(MissionID, LevelID, _result) ?? "";
        View.ResultTMP.Text = string.Format(CultureInfo.InvariantCulture, missions.GetResultText(MissionID, LevelID) ?? "", percent);
        if (!_result) View.ResultTMP.Colour = HudTones.Bad;
        View.RankPointEarnedTMP.Text = missions.GetRankPointEarnText(MissionID) ?? "";
        View.Coins.Write(receiver.TotalCoin);
        // The row gets its size first, because the loop then fills one slot for each reward by
        // index.
        View.PlayRewardGroup.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
            View.PlayRewardGroup[i].Init_Result(_result, icons.GetResourceIcon(rewards[i]), rewards[i], specialReward: false);
        int[] goals = missions.GetQuests(MissionID, LevelID) ?? [];
        // ShowGoals takes the first model.milestone entries as reached, so the goals have to come
        // in rising order of share.
        View.ShowGoals([.. goals.Select(ShareOf).OrderBy(static goal => goal.Share)], model.milestone, percent);
        View.VisualResultOutro.SetCompleteAction(View.Reveal);
        View.VisualResultOutro.ShowVisual(_result);
        // Points go by percentMission, even where the player reads another figure.
        ShowPoints((int)model.percentMission);
    }

    /// <summary>What is counted is reached at the end of the bar.</summary>
    (float Share, string Text) ShareOf(int quest)
    {
        string text = MissionGoals.TextOf(quests[quest], quests);
        return (MissionGoals.IsShare(quests[quest]) ? quests.GetQuestValue(quest) / 100 : 1, text);
    }

    /// <summary>The server counts them.</summary>
    void ShowPoints(int percent)
    {
        View.RankPoints.SetActive(server.HasServer && RankingPresenter.HasBoard((MissionType)MissionID));
        View.RankPointTMP.Text = _result ? Unknown : "0";
        // A defeat keeps its 0 and sends nothing. A victory without a server keeps the
        // placeholder.
        if (!_result || !server.HasServer) return;
        network.SendMessageWithResponse<SCGetAddPoint>(new CSAddMissionPoint(MissionID, percent, LevelID),
            reply => View.RankPointTMP.Text = $"{reply.Point}", () =>
            {
                // The player may be on his way home.
                if (View.IsOn) ToastManager.Warn(ScriptLocalization.require_network);
            });
    }

    void OnClickMap()
    {
        UIServices.PlaySoundClick();
        // About one victory in eight leads to the rating screen; a defeat goes to the mission's
        // info without a draw. Either screen is registered with the tracker before Home is loaded.
        if (_result && GameServices.GetResultByRate(RatingRate)) tracker.AddScreenToOpen(typeof(RatingPresenter), inTab: NavigateBtnEnum.Event);
        else tracker.AddScreenToOpen(typeof(UIMissionInfoPresenter), new MissionLevelInfoModel { missionType = MissionID }, NavigateBtnEnum.Event);
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }
}
