/*
 * Searches the text widgets of the scenes for a negative time and reports the first with its path.
 */
using System.Text.RegularExpressions;

namespace Drellix.Rascal.Promises;

/// <summary>No time that is shown has run below zero.</summary>
sealed partial class TrueTimes : APromise
{
    public override string? Ask(Career career)
    {
        foreach (var text in career.Device.World.Scenes.FindAll<TextWidget>())
            if (text.Text is { Length: > 0 } said && Wrong().IsMatch(said)) return $"\"{said}\" at {text.Object.Path}";
        return null;
    }

    /// <summary>
    /// Finds "-5:30", "1:-5" and "-3h", but not "-3" alone.
    /// </summary>
    [GeneratedRegex(@"-\d+ ?:|: ?-\d|-\d+[dhm]\b")]
    private static partial Regex Wrong();
}
