using System.Runtime.InteropServices;

namespace Drellix.Game.App.Localization;

/// <summary>Looks up texts by their terms, and remembers the player's language.</summary>
public static class LocalizationManager
{
    const string LanguageKey = "language";

    /// <summary>A folder of content/texts. The choice lasts.</summary>
    public static string CurrentLanguageCode
    {
        get => World.Current.Texts.Language;
        set
        {
            World.Current.Texts.Language = value;
            InsecureDataServices.SetString(LanguageKey, value);
        }
    }

    /// <summary>The text of a term in the current language; the term itself when it has none.</summary>
    public static string GetTranslation(string term) => World.Current.Texts[term];

    /// <summary>The language that the player has chosen, else that of his system if the game speaks it.</summary>
    public static void Restore(World world)
    {
        string chosen = world.Preferences.Get(InsecureDataServices.GetFinalKey(LanguageKey), "");
        if (chosen.Length == 0) chosen = LanguageOf(SystemLanguage(), world.Texts.Languages);
        world.Texts.Language = chosen;
    }

    /// <summary>The nearest one of those that there are; English when the game speaks none like it.</summary>
    /// <param name="locale">Such as "de_AT.UTF-8".</param>
    public static string LanguageOf(string locale, IEnumerable<string> languages)
    {
        const string traditionalChinese = "zh-TW";
        foreach (string place in (ReadOnlySpan<string>)["zh_TW", "zh_HK", "zh_MO", "zh_Hant"])
            if (locale.StartsWith(place, StringComparison.Ordinal)) return traditionalChinese;
        string language = locale.Split('_', '.', '@')[0];
        return languages.Contains(language) ? language : TextBook.English;
    }

    /// <summary>As the environment or Windows names it: the program itself is built without knowledge of cultures.</summary>
    static string SystemLanguage()
    {
        foreach (string name in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } locale) return locale;
        return OperatingSystem.IsWindows() ? WindowsLanguage() : "";
    }

    /// <summary>Of its menus. The list begins with the one in use, such as "de-DE", and each ends with a 0.</summary>
    static string WindowsLanguage()
    {
        const uint byName = 8;
        char[] names = new char[256];
        uint length = (uint)names.Length;
        return GetUserPreferredUILanguages(byName, out _, names, ref length) ? new string(names).Split('\0')[0].Replace('-', '_') : "";
    }

#pragma warning disable SYSLIB1054
    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    static extern bool GetUserPreferredUILanguages(uint flags, out uint count, [Out] char[] names, ref uint length);
#pragma warning restore SYSLIB1054
}
