namespace Drellix.Game.UI.Battle;

/// <summary>
/// Pays for the first battle like for the first level, and brings the freed prisoner to the base: once, with the result, or before when
/// the player leaves the program on the way there.
/// </summary>
public sealed class FirstVictoryPayout(
    UserRecordManager record, BasementRecordManager basement, GameDataManager values, PlayerItemReceiver receiver,
    GameClientTracker tracker)
{
    const string Where = "level_tutorial", LevelReward = "level_reward", PlayReward = "play_reward";

    readonly int _takeovers = tracker.Takeovers;
    bool _isSettled;

    /// <summary>Id of the freed prisoner.</summary>
    public int Recruit { get; private set; }

    public int LevelCoins => Reward(0);

    public int LevelCash => Reward(1);

    public void Settle()
    {
        if (_isSettled || tracker.Takeovers != _takeovers) return;
        _isSettled = true;
        record.AddCoin(LevelCoins, Where, LevelReward);
        record.AddCash(LevelCash, Where, LevelReward);
        record.AddCoin(receiver.TotalCoin, Where, PlayReward);
        var staff = basement.CreateNewStaff(-1);
        basement.SaveNewStaff(staff);
        Recruit = staff.ID;
        record.Save();
    }

    int Reward(int place) => values.GetLevelRewards(0, LevelDifficulty.Easy)[place].Amount;
}
