/*
 * Maps types of buildings to their pictures; a type without an entry gives null.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>The buildings of the base.</summary>
public sealed class FacilitySO
{
    [Setting(Names = "Icon")] public Dictionary<FacilityType, string> Icons { get; private set; } = [];

    public string? GetIcon(FacilityType type) => Icons.GetValueOrDefault(type);
}
