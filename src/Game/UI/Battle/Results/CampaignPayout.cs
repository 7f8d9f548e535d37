namespace Drellix.Game.UI.Battle;

/// <summary>
/// Writes the outcome of a campaign battle into the player's record and pays for it, once and in one piece: with the result, or before
/// when the player leaves the program on the way there.
/// </summary>
public sealed class CampaignPayout(
    SignalBus signalBus, GameClientTracker tracker, UserRecordManager record, BasementRecordManager basement, GameDataManager values,
    QuestTracker questTracker, StaticConfigsBlueprint staticConfigs, PackageBlueprint packages, PlayerItemReceiver receiver)
{
    const string Where = "level_result";

    /// <summary>Every won difficulty is stored with all its stars.</summary>
    const int AllStars = 111;

    const int EquipGunTutorial = 4;

    readonly int _takeovers = tracker.Takeovers;
    bool _isSettled;
    int _paidCoins;

    /// <summary>The level gave its rewards at this difficulty before.</summary>
    public bool WasWon { get; private set; }

    /// <summary>The level has given its rewards now.</summary>
    public bool IsGranted { get; private set; }

    /// <summary>Ids of the people who were among the rewards and found room in the base.</summary>
    public List<int> Recruits { get; } = [];

    internal ChapterOffer Offer { get; } = new(record, tracker, packages);

    /// <summary>Whoever began the battle is still here.</summary>
    bool IsHis => tracker.Takeovers == _takeovers;

    int Level => tracker.CurrentLevel;

    LevelDifficulty Difficulty => tracker.CurrentLevelDifficulty;

    /// <summary>Coins that come later are paid one by one.</summary>
    public void Settle()
    {
        if (!IsHis) return;
        if (!_isSettled)
        {
            SettleLevel();
            // What a boss leaves may still come when the result is there.
            signalBus.Subscribe<PlayerReceiveCoinSignal>(PayCoins);
        }
        _isSettled = true;
        PayCoins();
        record.Save();
    }

    void PayCoins()
    {
        if (!IsHis) return;
        int coins = receiver.TotalCoin - _paidCoins;
        if (coins > 0) record.AddCoin(coins, Where, "play_reward");
        _paidCoins = receiver.TotalCoin;
    }

    void SettleLevel()
    {
        WasWon = record.GetStarsAtLevel(Level, Difficulty) > 0;
        if (LevelManager.Instance.State != LevelState.Victory)
        {
            tracker.AddTrackingFailedLevel(Level);
            return;
        }
        IsGranted = !WasWon && Array.Exists(staticConfigs.GetQuestsFromMode(Difficulty), questTracker.IsQuestComplete);
        RecordVictory();
        if (!IsGranted) return;
        foreach (var reward in values.GetLevelRewards(Level, Difficulty)) Grant(reward);
    }

    void RecordVictory()
    {
        if (record.GetStarsAtLevel(Level, LevelDifficulty.Easy) == 0)
        {
            tracker.SetFirstWin(true);
            Offer.Create(Level);
        }
        record.CompleteLevel(Level, Difficulty, AllStars);
        signalBus.Fire(new ClearLevelSignal { level = Level });
    }

    void Grant(ResourceRecord reward)
    {
        if (reward is { Type: ResourceType.Staff, ItemID: < 0 })
        {
            Recruit(reward.Amount, reward.ItemID);
            return;
        }
        bool isFirstGun = reward.Type == ResourceType.Weapon && !record.GetTutorialState(EquipGunTutorial);
        int level = isFirstGun ? DrellixConfig.RemoteConfig.TutorialLevelEquipWeapon : reward.Level;
        record.AddResourceWithType(reward.Type, reward.ItemID, reward.Amount, level, Where, "level_reward");
    }

    /// <param name="rank">Of the player whom they suit; -1 for this one.</param>
    void Recruit(int count, int rank)
    {
        for (int i = 0; i < count; i++)
        {
            var staff = basement.CreateNewStaff(rank);
            basement.SaveNewStaff(staff);
            if (basement.GetStaffWithId(staff.ID) is not null) Recruits.Add(staff.ID);
        }
    }
}
