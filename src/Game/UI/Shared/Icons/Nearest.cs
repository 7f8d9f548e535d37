namespace Drellix.Game.UI.Shared;

/// <summary>Lists in which every number finds something: what lies beyond an end takes the last one there.</summary>
static class Nearest
{
    public static T At<T>(IReadOnlyList<T> entries, int index) => entries[Math.Clamp(index, 0, entries.Count - 1)];
}
