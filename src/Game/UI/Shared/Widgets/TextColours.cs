namespace Drellix.Game.UI.Shared;

/// <summary>Colours of single words within a text.</summary>
public static class TextColours
{
    /// <summary>Something got better or worse, or stands in the way.</summary>
    public const string Good = "BDE26F", Bad = "FA534A";

    /// <summary>A number that matters beside its name.</summary>
    public const string Value = "AAE955";
}
