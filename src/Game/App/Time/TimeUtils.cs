using System.Globalization;

namespace Drellix.Game.App.Time;

/// <summary>
/// Rules about days and weeks of the game clock, in UTC. A timestamp counts whole Unix seconds. Weeks begin on Monday at
/// midnight.
/// </summary>
public static class TimeUtils
{
    const int SecondsPerMinute = 60, SecondsPerHour = 3600, SecondsPerDay = 86400, SecondsPerWeek = 7 * SecondsPerDay;

    /// <summary>Further apart, two weeks of the same number belong to different years.</summary>
    const int LongestSameWeek = 30 * SecondsPerDay;

    /// <summary>
    /// By how much a saved time may lie ahead: two days. Whoever moves his clock by less and back waits until then, so what it gave him
    /// is no gain. What lies further ahead was saved by a clock that ran wrong.
    /// </summary>
    const int LongestLead = 2 * SecondsPerDay;

    /// <summary>Stands for "never" where days are counted since something happened.</summary>
    const int Never = 9999;

    public static readonly DateTime EpochTime = DateTime.UnixEpoch;

    static DateTime Now => TimeUpdater.Now;

    static int SecondOfDay => (int)Now.TimeOfDay.TotalSeconds;

    public static long GetCurrentTimestampInSeconds() => SecondsSinceEpoch(Now);

    /// <summary>Of the device's own clock; for logs, never for rules.</summary>
    public static long GetSecondsSinceEpoch() => SecondsSinceEpoch(DateTime.UtcNow);

    public static DateTime GetDateTimeFromTimestamp(long timestamp) => EpochTime.AddSeconds(timestamp);

    public static DateTime GetLocalDateTimeFromTimestamp(long timestamp) => GetDateTimeFromTimestamp(timestamp).ToLocalTime();

    public static bool IsSameDay(long timestampA, long timestampB) => GetDateTimeFromTimestamp(timestampA).Date == GetDateTimeFromTimestamp(timestampB).Date;

    /// <summary>Also true for what never happened.</summary>
    public static bool IsSameDayAsNow(long timestamp) => timestamp < 1 || GetDateTimeFromTimestamp(timestamp).Date == Now.Date;

    /// <summary>Also false while the clock runs behind that time: one that was set back gives nothing again.</summary>
    public static bool IsNewDaySince(long timestamp)
    {
        long now = GetCurrentTimestampInSeconds();
        return timestamp < now && !IsSameDay(timestamp, now);
    }

    /// <summary>
    /// Every saved time that something waits for goes through here when it is read: after a clock that ran wrong it counts from now
    /// on, or all would stand still until the wrong date has come.
    /// </summary>
    public static bool IsFromWrongClock(long timestamp) => timestamp > GetCurrentTimestampInSeconds() + LongestLead;

    /// <summary>Whole days from a time until now; 9999 when there is no such time or it is not past.</summary>
    public static int GetDayRangeFromTimestamp(long timestamp)
    {
        long now = GetCurrentTimestampInSeconds();
        return timestamp < 1 || timestamp >= now ? Never : (int)((now - timestamp) / SecondsPerDay);
    }

    /// <summary>Days from the end back to a later start; else 0.</summary>
    public static double GetDayRangeFromTimestamps(long start, long end) => start > end && end >= 1 ? (start - end) / (double)SecondsPerDay : 0;

    public static int GetSecondLeftInDay() => GetSecondLeftInDay(Now);

    public static int GetSecondLeftInDay(DateTime time) => SecondsPerDay - (int)time.TimeOfDay.TotalSeconds;

    /// <summary>Midnights of the player's own time zone between two times.</summary>
    public static int GetLocalGapDays(DateTime now, DateTime future) =>
        future < now ? 0 : Math.Max(0, (future.ToLocalTime().Date - now.ToLocalTime().Date).Days);

    /// <summary>Sunday is 0.</summary>
    public static int GetCurrentDayOfWeek() => (int)Now.DayOfWeek;

    /// <summary>Monday is 0.</summary>
    public static int GetCurrentDayIndexOfWeek() => GetIndexOfDay(GetCurrentDayOfWeek());

    /// <param name="dayOfWeek">Sunday is 0; in the result Monday is.</param>
    public static int GetIndexOfDay(int dayOfWeek) => (dayOfWeek + 6) % 7;

    public static long GetSecondLeftInWeek() => SecondsPerWeek - (GetCurrentDayIndexOfWeek() * SecondsPerDay + SecondOfDay);

    public static long GetSecondLeftInMonth() => (DateTime.DaysInMonth(Now.Year, Now.Month) - Now.Day + 1) * SecondsPerDay - SecondOfDay;

    public static int GetCurrentDayNumber() => Now.Day;

    public static int GetCurrentMonthNumber() => Now.Month;

    public static int GetCurrentWeekNumber() => WeekOf(Now);

    public static int GetWeekNumber(long timestamp) => WeekOf(GetDateTimeFromTimestamp(timestamp));

    public static bool IsSameWeek(long timestampA, long timestampB) =>
        Math.Abs(timestampA - timestampB) <= LongestSameWeek && GetWeekNumber(timestampA) == GetWeekNumber(timestampB);

    public static bool IsSameWeekAsNow(long timestamp) => IsSameWeek(GetCurrentTimestampInSeconds(), timestamp);

    public static long GetFutureTimestamp(long timestamp, int days, int hours, int minutes, int seconds) =>
        timestamp + (long)days * SecondsPerDay + (long)hours * SecondsPerHour + (long)minutes * SecondsPerMinute + seconds;

    /// <summary>Minutes and seconds, such as 01:15; whole hours are not shown.</summary>
    public static string GetTimeSpanFormat_InMinute(double seconds) => TimeSpan.FromSeconds(seconds).ToString(@"mm\:ss", CultureInfo.InvariantCulture);

    /// <summary>For countdowns: 3d 5h, or 05:12:44 on the last day.</summary>
    public static string GetTimeLeftText(long seconds)
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, seconds));
        return left.Days > 0 ? Figures.DaysAndHours(left) : left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
    }

    static long SecondsSinceEpoch(DateTime time) => (long)(time - EpochTime).TotalSeconds;

    static int WeekOf(DateTime time) => CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(time, CalendarWeekRule.FirstFullWeek, DayOfWeek.Monday);
}
