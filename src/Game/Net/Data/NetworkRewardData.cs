using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>Rewards that come with logins and levels.</summary>
public sealed class NetworkRewardData
{
    [JsonPropertyName("l")] public NetworkLoginReward? Login;
    [JsonPropertyName("m")] public NetworkLoginReward? MonthlyLogin;
    [JsonPropertyName("d")] public NetworkDailyReward? Daily = new();

    /// <summary>Account levels whose reward was claimed.</summary>
    [JsonPropertyName("a")] public List<int>? AccLevelReward;

    public static NetworkRewardData From(RewardData local) => new()
    {
        Login = NetworkLoginReward.From(local.Login),
        MonthlyLogin = NetworkLoginReward.From(local.MonthlyLogin),
        AccLevelReward = local.AccLevelReward.Copy(),
    };

    public RewardData ToLocal() => new()
    {
        Login = Login?.ToLocal()!,
        MonthlyLogin = MonthlyLogin?.ToLocal()!,
        Daily = new(),
        AccLevelReward = AccLevelReward.Copy()!,
    };
}

public sealed class NetworkLoginReward
{
    [JsonPropertyName("r")] public int RwTimes;

    /// <summary>When the last one was claimed.</summary>
    [JsonPropertyName("l")] public long LRT;

    public static NetworkLoginReward From(LoginReward local) => new() { RwTimes = local.RewardTimes, LRT = local.LastRewardTimestamp };

    public LoginReward ToLocal() => new() { RewardTimes = RwTimes, LastRewardTimestamp = LRT };
}

/// <summary>Has nothing to tell, but has its place.</summary>
public sealed class NetworkDailyReward;
