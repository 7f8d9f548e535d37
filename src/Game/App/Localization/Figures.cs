using System.Globalization;

namespace Drellix.Game.App.Localization;

/// <summary>How the player's language writes levels, decimals, shares and times.</summary>
public static class Figures
{
    /// <summary>For what formats numbers by itself.</summary>
    public static CultureInfo Culture => World.HasCurrent ? World.Current.Texts.Numbers : TextBook.PlainNumbers;

    static (string Before, string Behind) SignOfShare => Culture.NumberFormat.PercentPositivePattern switch
    {
        TextBook.SignFirst => ("%", ""),
        TextBook.SignApart => ("", " %"),
        _ => ("", "%"),
    };

    /// <summary>Between what has been reached and the goal.</summary>
    const string BeforeGoal = " / ";

    public static string Number(float value, string format = "0.##") => value.ToString(format, Culture);

    /// <param name="percent">May be more than a number, such as 5-10.</param>
    public static string Share(string percent) => SignOfShare.Before + percent + SignOfShare.Behind;

    public static string Share(float percent, string format = "0.##") => Share(Number(percent, format));

    /// <summary>What something adds, such as +20%. More percent of a chance would read like percent on top of it: that one is a factor, such as ×3.</summary>
    public static string Gain(float percent, bool isOfChance) => isOfChance ? "×" + Number(1 + percent / 100) : "+" + Share(percent);

    /// <summary>How far something has come and how far it has to, such as 15% / 60%.</summary>
    public static string Shares(string percent, string goal) => Share(percent) + BeforeGoal + Share(goal);

    /// <summary>Without a string, for what changes all the time.</summary>
    /// <param name="sign">Plus or minus.</param>
    public static void WriteShare(this TextWidget label, float percent, string sign = "")
    {
        Span<char> written = stackalloc char[32];
        sign.CopyTo(written);
        label.Write(written[..(sign.Length + PutShare(written[sign.Length..], percent))]);
    }

    /// <summary>The same as <see cref="Shares"/>, without a string.</summary>
    public static void WriteShares(this TextWidget label, float percent, float goal)
    {
        Span<char> written = stackalloc char[64];
        int length = PutShare(written, percent);
        BeforeGoal.CopyTo(written[length..]);
        length += BeforeGoal.Length;
        label.Write(written[..(length + PutShare(written[length..], goal))]);
    }

    /// <param name="level">From 1.</param>
    public static string Level(int level) => Fill("lv_x", level);

    /// <summary>Without a string, for lists that scroll.</summary>
    /// <param name="level">From 1.</param>
    public static void WriteLevel(this TextWidget label, int level)
    {
        const string place = "{0}";
        var text = World.Current.Texts["lv_x"].AsSpan();
        int at = Math.Max(0, text.IndexOf(place));
        Span<char> written = stackalloc char[text.Length + 16];
        text[..at].CopyTo(written);
        level.TryFormat(written[at..], out int digits, default, Culture);
        var rest = text[Math.Min(text.Length, at + place.Length)..];
        rest.CopyTo(written[(at + digits)..]);
        label.Write(written[..(at + digits + rest.Length)]);
    }

    /// <param name="level">With the highest, such as 2/9.</param>
    public static string Level(string level) => Fill("lv_x", level);

    /// <summary>Such as Lv., where the number stands somewhere else.</summary>
    public static string LevelSign => Level("").Trim();

    /// <summary>What something adds, such as +2 Lv.</summary>
    public static string MoreLevels(int levels) => $"+{levels} {LevelSign}";

    /// <summary>Such as 3d 5h.</summary>
    public static string DaysAndHours(TimeSpan time) => $"{Days(time.Days)} {Hours(time.Hours)}";

    public static string Days(long days) => Fill("short_days_x", days);

    public static string Hours(long hours) => Fill("short_hours_x", hours);

    public static string Minutes(long minutes) => Fill("short_minutes_x", minutes);

    public static string Seconds(float seconds) => Fill("short_seconds_x", Number(seconds));

    /// <returns>How many letters it has.</returns>
    static int PutShare(Span<char> place, float percent)
    {
        var (before, behind) = SignOfShare;
        before.CopyTo(place);
        percent.TryFormat(place[before.Length..], out int digits, "0.##", Culture);
        behind.CopyTo(place[(before.Length + digits)..]);
        return before.Length + digits + behind.Length;
    }

    static string Fill(string term, object value) => World.Current.Texts.Format(term, value);
}
