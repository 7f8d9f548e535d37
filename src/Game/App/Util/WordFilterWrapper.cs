using System.Text.RegularExpressions;

namespace Drellix.Game.App.Util;

/// <summary>Keeps swear words and addresses of the net out of what players write to each other.</summary>
public static partial class WordFilterWrapper
{
    const char Cover = '*';

    /// <summary>Without spaces around it, and with stars in place of what others should not read.</summary>
    public static string GetRefineText(string? unrefinedString)
    {
        string text = unrefinedString?.Trim() ?? "";
        return Domain().Replace(BadWords.Replace(text, Hide), Hide);
    }

    public static bool CheckBadWord(string? unrefinedString) =>
        !string.IsNullOrEmpty(unrefinedString) && (BadWords.IsMatch(unrefinedString) || Domain().IsMatch(unrefinedString));

    static Regex BadWords => World.Current.Part<Words>().Pattern;

    static string Hide(Match found) => new(Cover, found.Length);

    [GeneratedRegex(@"\b(?:https?://\S+|(?:[a-z0-9-]+\.)+(?:com|net|org|info|biz|io|co|gg|ru|de|cn|xyz|site|online|shop|top|me|tv)\b(?:/\S*)?)",
        RegexOptions.IgnoreCase)]
    private static partial Regex Domain();

    /// <summary>The words of the content, read once.</summary>
    sealed class Words
    {
        public Regex Pattern => field ??= Make(World.Current.Content.Get<BadWordList>(nameof(BadWordList))?.Words ?? []);

        /// <summary>Whole words only, but scripts without spaces have no ends of words.</summary>
        static Regex Make(string[] words)
        {
            const string letter = @"[\p{L}-[\p{Lo}]]", nothing = "(?!)";
            string any = words.Length == 0 ? nothing : string.Join('|', words.Select(Regex.Escape));
            return new Regex($"(?<!{letter})(?:{any})(?!{letter})", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
        }
    }
}

/// <summary>What players may not write to each other.</summary>
public sealed class BadWordList
{
    [Setting] public string[] Words { get; private set; } = [];
}
