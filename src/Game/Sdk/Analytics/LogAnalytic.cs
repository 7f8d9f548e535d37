/*
 * Turns the steps of an ad into named events for the attribution page. AdsManager calls LogAdCall
 * when an ad is asked for, LogAdShow when one is about to be shown and LogAdComplete when it was
 * watched. Each goes through Send, which holds it until ZomedaMain is ready and then queues it in
 * MessageSender.
 */
using System.Globalization;

namespace Drellix.Game.Sdk;

/// <summary>Events by which the makers see what their ads bring.</summary>
public sealed class LogAnalytic(ZomedaMain main, MessageSender sender)
{
    public const string Rewarded = "rewarded_video", Interstitial = "interstitial";

    const string Prefix = "zomeda_game_", Page = "/attribution-log";

    /// <summary>
    /// Comes before anybody checks that an ad is ready, so requests that show nothing count too.
    /// </summary>
    public void LogAdCall(string kind) => Send($"af_{ShortOf(kind)}_eligible");

    /// <summary>The ad has opened.</summary>
    public void LogAdShow(string kind, int level, LevelDifficulty difficulty, string where)
    {
        // Cleaned first because it becomes part of an event name.
        string place = ValidateEventName(where);
        Send($"{Prefix}ad_show_{kind}_{place}", ("af_type", kind), ("af_where", place));
        Send($"{Prefix}ad_show", ("af_type", kind), ("af_level", TextOf(level)), ("af_difficulty", NameOf(difficulty)), ("af_where", place));
        Send(kind == Rewarded ? "af_rewarded_displayed" : "af_inters_displayed");
        Send($"{Prefix}ad_opened_{kind}", ("af_type", kind));
    }

    public void LogAdComplete(string kind)
    {
        if (kind == Rewarded) Send("af_rewarded_ad_completed");
        Send($"{Prefix}ad_complete_{kind}", ("af_type", kind));
    }

    /// <summary>A name that every service takes.</summary>
    public static string ValidateEventName(string? name)
    {
        if (string.IsNullOrEmpty(name)) return "not_specified";
        // "Main Menu" becomes main_menu, but "shop-1" ends as invalid_name because of its hyphen.
        string clean = name.Trim().ToLowerInvariant().Replace(' ', '_');
        return clean.All(static letter => char.IsLetterOrDigit(letter) || letter == '_') ? clean : "invalid_name";
    }

    static string ShortOf(string kind) => kind == Rewarded ? "rewarded_ad" : "inters_ad";

    static string TextOf(int number) => number.ToString(CultureInfo.InvariantCulture);

    static string NameOf(LevelDifficulty difficulty) => difficulty.ToString().ToLowerInvariant();

    void Send(string name, params (string Key, string Value)[] values) => main.WhenReady(() =>
    {
        // Throws on a key that comes twice, so the keys of one event must differ.
        var all = values.ToDictionary(value => value.Key, value => value.Value);
        // The events that begin with af_ go without the version.
        if (name.StartsWith(Prefix, StringComparison.Ordinal)) all["app_version"] = ZDeviceInfo.AppVersion;
        sender.Enqueue("AttributionLog", Page, new { name, values = all });
    });
}
