namespace Drellix.Game.Sdk;

/// <summary>Knows how long the player has been with the game, by the days of his own time zone.</summary>
public sealed class RetentionCounter(ZData data, ZTime time, ZDeviceInfo device)
{
    const string LatestDateKey = "LATEST_DATE";

    public DateTime FirstLoginDate => device.FirstLogInDateTime;

    /// <summary>Whole days since the first one.</summary>
    public int Retention => Math.Max(0, (time.Now.Date - FirstLoginDate.Date).Days);

    /// <summary>Gives true on the first run of a day.</summary>
    public bool BeginDay()
    {
        var latest = data.GetOrDefault(LatestDateKey, DateTime.MinValue);
        data.Save(LatestDateKey, time.Now);
        return time.Now.Date > latest.Date;
    }
}
