namespace Drellix.Game.App.Time;

/// <summary>Unix seconds and days of the game clock.</summary>
[Coming]
public static class TimeUtils
{
    const long SecondsPerDay = 86400;

    public static long GetCurrentTimestampInSeconds() => new DateTimeOffset(TimeUpdater.Now, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>Sunday is 0.</summary>
    public static int GetCurrentDayOfWeek() => (int)TimeUpdater.Now.DayOfWeek;

    /// <summary>Monday is 0.</summary>
    public static int GetCurrentDayIndexOfWeek() => (GetCurrentDayOfWeek() + 6) % 7;

    /// <summary>Also true when there is no such time, below 1.</summary>
    public static bool IsSameDayAsNow(long timestamp) => timestamp < 1 || IsSameDay(timestamp, GetCurrentTimestampInSeconds());

    public static bool IsSameDay(long timestampA, long timestampB) =>
        timestampA / SecondsPerDay == timestampB / SecondsPerDay;

    /// <summary>Whole days from a time until now; 9999 when there is no such time or it is not past.</summary>
    public static int GetDayRangeFromTimestamp(long timestamp)
    {
        long now = GetCurrentTimestampInSeconds();
        return timestamp <= 0 || now <= timestamp ? 9999 : (int)((now - timestamp) / SecondsPerDay);
    }
}
