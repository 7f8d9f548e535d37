/*
 * Passes flags, counters and texts on to the preferences of the current World, after GetFinalKey
 * has put the prefix before the key.
 */
namespace Drellix.Game.PlayerData.Storing;

/// <summary>Small flags and counters in the plain preferences, each key with the game's prefix.</summary>
public static class InsecureDataServices
{
    /// <summary>
    /// Asked for anew at each call, so the values are those of the World that is current then.
    /// </summary>
    static Preferences Preferences => World.Current.Preferences;

    /// <summary>
    /// "volume" becomes "ILD_volume". Callers give the bare key, since one that already has the
    /// prefix would get it twice.
    /// </summary>
    public static string GetFinalKey(string key) => "ILD_" + key;

    public static bool HasKey(string key) => Preferences.Has(GetFinalKey(key));

    public static int GetInt(string key, int defaultValue = 0) => Preferences.Get(GetFinalKey(key), defaultValue);

    public static void SetInt(string key, int value) => Preferences.Set(GetFinalKey(key), value);

    public static float GetFloat(string key, float defaultValue = 0) => Preferences.Get(GetFinalKey(key), defaultValue);

    public static void SetFloat(string key, float value) => Preferences.Set(GetFinalKey(key), value);

    public static string GetString(string key, string defaultValue = "") => Preferences.Get(GetFinalKey(key), defaultValue);

    public static void SetString(string key, string value) => Preferences.Set(GetFinalKey(key), value);

    public static void Delete(string key) => Preferences.Delete(GetFinalKey(key));

    public static void SaveSoon() => Preferences.SaveSoon();

    public static void Save() => Preferences.Save();
}
