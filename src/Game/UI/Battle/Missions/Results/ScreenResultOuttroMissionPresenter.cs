using System.Globalization;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>Closes a mission: writes its outcome into the player's record, pays out, and leads back to the missions.</summary>
[ScreenInfo("MissionResultOuttro")]
public sealed class ScreenResultOuttroMissionPresenter(
    SignalBus signalBus, SceneDirector sceneDirector, GameClientTracker tracker, BasementRecordManager basement, UserRecordManager record,
    MissionBlueprint missions, QuestBlueprint quests, PlayerItemReceiver receiver, RescueStaffDistributionBlueprint rescueStaff,
    ResourceIconSO icons, ServerSettings server, NetworkMessageManager network)
    : BaseScreenPresenter<MissionResultOuttroView, MissionResultModel>(signalBus), IBattleResult
{
    const int AllStars = 5;

    /// <summary>Percent of the victories after which the player is asked how he likes the game.</summary>
    const int RatingRate = 12;

    /// <summary>The mission whose people come with ranks of their own.</summary>
    const int RescueMission = 3;

    const string Unknown = "...";

    bool _result, _isPaid;

    int MissionID => tracker.CurrentMission;

    int LevelID => tracker.CurrentLevelMission;

    string Where => missions[MissionID].Name + "_rs";

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.MapBtn.OnClick.Add(OnClickMap);
    }

    /// <summary>All is paid before anything moves, in one piece: whoever ends the program now has either all of it or none.</summary>
    protected override void BindData(MissionResultModel model)
    {
        if (_isPaid) return;
        _isPaid = true;
        _result = LevelManager.Instance.State == LevelState.Victory;
        GameBooster.SetNormal();
        var rewards = missions.GetCompletionReward(MissionID, LevelID) ?? [];
        if (_result)
        {
            RecordVictory();
            foreach (var reward in rewards) Grant(reward);
        }
        if (receiver.TotalCoin > 0) record.AddCoin(receiver.TotalCoin, Where, "play_reward");
        record.Save();
        SignalBus.Fire(new CompleteMissionSignal { missionId = MissionID });
        Show(model, rewards);
    }

    void Show(MissionResultModel model, ResourceRecord[] rewards)
    {
        int percent = (int)(model.percentShown ?? model.percentMission);
        View.ShowPicture(MissionID);
        View.MissionRuleTMP.Text = missions.GetResultMissionDes(MissionID, _result) ?? "";
        View.ResultTMP.Text = string.Format(CultureInfo.InvariantCulture, missions.GetResultText(MissionID) ?? "", percent);
        View.RankPointEarnedTMP.Text = missions.GetRankPointEarnText(MissionID) ?? "";
        View.Coins.Write(receiver.TotalCoin);
        View.PlayRewardGroup.SetCount(rewards.Length);
        for (int i = 0; i < rewards.Length; i++)
            View.PlayRewardGroup[i].Init_Result(_result, icons.GetResourceIcon(rewards[i]), rewards[i].Amount, specialReward: false);
        int[] goals = missions.GetQuests(MissionID, LevelID) ?? [];
        View.ShowGoals([.. goals.Select(ShareOf).OrderBy(static goal => goal.Share)], model.milestone, percent);
        View.VisualResultOutro.SetCompleteAction(View.Reveal);
        View.VisualResultOutro.ShowVisual(_result);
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
        View.RankPoints.SetActive(server.HasServer);
        View.RankPointTMP.Text = _result ? Unknown : "0";
        if (!_result || !server.HasServer) return;
        network.SendMessageWithResponse<SCGetAddPoint>(new CSAddMissionPoint(MissionID, percent, LevelID),
            reply => View.RankPointTMP.Text = $"{reply.Point}", static () => ToastManager.Warn(ScriptLocalization.require_network));
    }

    /// <summary>A mission with other stages each day keeps a list for each; a stage counts there by its place among its like.</summary>
    void RecordVictory()
    {
        var levels = missions[MissionID].LevelCollection.OrderBy(static level => level.Level).ToList();
        int type = missions[MissionID].GetLevelRecord(LevelID).LevelType, day = tracker.MissionPlayDay;
        int place = levels.FindAll(level => level.PlayByDayX.Contains(day)).FindIndex(IsPlayed);
        if (place < 0)
        {
            place = levels.FindAll(level => level.LevelType == type).FindIndex(IsPlayed);
            if (place >= 0) day = type;
        }
        record.CompleteMissionLevel(MissionID, place >= 0 ? place : LevelID, AllStars, day);

        bool IsPlayed(MissionLevelRecord level) => level.Level == LevelID;
    }

    void Grant(ResourceRecord reward)
    {
        if (reward.Type != ResourceType.Staff)
        {
            record.AddResource(reward, Where, $"mission_level_{LevelID}");
            return;
        }
        for (int i = 0; i < reward.Amount; i++) basement.SaveNewStaff(Recruit(reward));
    }

    StaffRecord Recruit(ResourceRecord reward)
    {
        if (reward.ItemID >= 0) return basement.CreateNewStaticStaff(reward.ItemID, 0);
        bool hasRanks = MissionID == RescueMission && rescueStaff.IsContainID(reward.Level);
        return hasRanks ? basement.CreateNewStaffWithCustomRankSeed(rescueStaff[reward.Level].RankBoost, -1, 0) : basement.CreateNewStaff(-1);
    }

    void OnClickMap()
    {
        UIServices.PlaySoundClick();
        if (_result && GameServices.GetResultByRate(RatingRate)) tracker.AddScreenToOpen(typeof(RatingPresenter), inTab: NavigateBtnEnum.Event);
        else tracker.AddScreenToOpen(typeof(UIMissionInfoPresenter), new MissionLevelInfoModel { missionType = MissionID }, NavigateBtnEnum.Event);
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
    }
}
