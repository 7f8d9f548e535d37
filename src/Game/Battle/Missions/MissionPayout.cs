namespace Drellix.Game.Battle.Missions;

/// <summary>
/// Writes the outcome of a mission into the player's record and pays for it, all in one piece and as soon as it is settled: whoever ends the
/// program before the result is shown has it all the same.
/// </summary>
public sealed class MissionPayout(
    SignalBus signalBus, GameClientTracker tracker, BasementRecordManager basement, UserRecordManager record, GameDataManager values,
    MissionBlueprint missions, PlayerItemReceiver receiver, RescueStaffDistributionBlueprint rescueStaff) : IInitializable
{
    const int AllStars = 5;

    /// <summary>The mission whose people come with ranks of their own.</summary>
    const int RescueMission = 3;

    readonly int _takeovers = tracker.Takeovers;
    bool _isPaid;
    int _paidCoins;

    /// <summary>Whoever began the mission is still here.</summary>
    bool IsHis => tracker.Takeovers == _takeovers;

    int MissionID => tracker.CurrentMission;

    int LevelID => tracker.CurrentLevelMission;

    string Where => missions[MissionID].Name + "_rs";

    public void Initialize()
    {
        signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        signalBus.Subscribe<PlayerReceiveCoinSignal>(OnCoin);
        signalBus.Subscribe<ScreenShowSignal>(OnScreenShown);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (_isPaid || !IsHis || signal.State is not (LevelState.Victory or LevelState.Defeat)) return;
        _isPaid = true;
        if (signal.State == LevelState.Victory)
        {
            RecordVictory();
            foreach (var reward in values.GetMissionRewards(MissionID, LevelID)) Grant(reward);
        }
        PayCoins();
        signalBus.Fire(new CompleteMissionSignal { missionId = MissionID });
        record.Save();
    }

    /// <summary>What the last enemies leave comes to the squad after the end.</summary>
    void OnCoin()
    {
        if (_isPaid && IsHis) PayCoins();
    }

    void OnScreenShown(ScreenShowSignal signal)
    {
        if (signal.ScreenPresenter is IBattleResult) record.Save();
    }

    void PayCoins()
    {
        int coins = receiver.TotalCoin - _paidCoins;
        if (coins > 0) record.AddCoin(coins, Where, "play_reward");
        _paidCoins = receiver.TotalCoin;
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
}
