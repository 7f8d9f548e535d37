using System.Globalization;

namespace Drellix.Game.Sdk;

/// <summary>What every message tells about the player.</summary>
public sealed class PlayerParams(ZData data, ZomedaConfigs configs)
{
    const string LevelKey = "Analytic_SDK_Data_Max_Level", InterstitialKey = "Analytic_SDK_Data_Interstitial_Ad_Count";
    const string RewardKey = "Analytic_SDK_Data_Reward_Ad_Count", SessionKey = "Session_Count";

    int _sessionId = -1;

    public static string AccountID => ZDeviceInfo.GetDeviceId();

    /// <summary>Only ever rises.</summary>
    public int MaxPassedLevel
    {
        get => data.GetOrDefault(LevelKey, 0);
        set
        {
            if (value > MaxPassedLevel) data.Save(LevelKey, value);
        }
    }

    public int InterstitialAdCount
    {
        get => data.GetOrDefault(InterstitialKey, 0);
        set => data.Save(InterstitialKey, value);
    }

    public int RewardAdCount
    {
        get => data.GetOrDefault(RewardKey, 0);
        set => data.Save(RewardKey, value);
    }

    /// <summary>Counts the runs that told something, from 1.</summary>
    public int SessionId
    {
        get
        {
            if (_sessionId < 0) data.Save(SessionKey, _sessionId = data.GetOrDefault(SessionKey, 0) + 1);
            return _sessionId;
        }
    }

    /// <summary>The test in which the player takes part.</summary>
    public string AbTestingVariable => configs.RunningAbTesting;

    /// <summary>What the test has changed for him, such as "lives:3_speed:1.5".</summary>
    public string AbTestingValue =>
        string.Join('_', configs.TestingConfigs.Select(value => string.Create(CultureInfo.InvariantCulture, $"{value.Name}:{value.Value}")));
}
