/*
 * Finds the icon for a number of an ability by the type of that number; a type without an entry
 * gives null.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>The numbers that describe abilities.</summary>
public sealed class StatsAbilitySO
{
    [Setting] public List<StatsAbilityItem> StatsAbilityItems { get; private set; } = [];

    /// <summary>
    /// Of two entries for one type the first gives the icon.
    /// </summary>
    public string? GetStatsIcon(StatsAbilityEnum type) => StatsAbilityItems.Find(item => item.StatsType == type)?.Icon;
}

public sealed class StatsAbilityItem
{
    [Setting] public StatsAbilityEnum StatsType { get; private set; }

    [Setting(Names = "Icon")] public string? Icon { get; private set; }
}
