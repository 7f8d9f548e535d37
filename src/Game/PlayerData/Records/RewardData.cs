namespace Drellix.Game.PlayerData.Records;

/// <summary>Rewards for logging in and for account levels.</summary>
public sealed class RewardData : IData
{
    public LoginReward Login { get; set; }

    public DailyReward Daily { get; set; }

    public LoginReward MonthlyLogin { get; set; }

    /// <summary>Account levels whose reward was claimed.</summary>
    public List<int> AccLevelReward { get; set; }

    public void Init() => Validate();

    public void Validate()
    {
        Login ??= new();
        Daily ??= new();
        MonthlyLogin ??= new();
        AccLevelReward ??= [];
    }
}

public sealed class LoginReward
{
    [Lenient] public int RewardTimes { get; set; }

    [Lenient] public long LastRewardTimestamp { get; set; }

    public void Init() => (RewardTimes, LastRewardTimestamp) = (0, 0);
}

/// <summary>Empty; the saved state has a place for it.</summary>
public sealed class DailyReward;
