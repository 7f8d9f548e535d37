namespace Drellix.Game.App.Localization;

/// <summary>Looks up texts by their terms.</summary>
public static class LocalizationManager
{
    /// <summary>The text of a term in the current language; the term itself when it has none.</summary>
    public static string GetTranslation(string term) => World.Current.Texts[term];
}
