/*
 * Looks up a resource type's row and translates its description term at each call.
 */
namespace Drellix.Game.Definitions.Progression;

/// <summary>What resources are for.</summary>
[BlueprintReader("ResourceDescription")]
public sealed class ResourceItemBlueprint : GenericBlueprintByRow<ResourceType, ResourceItemData>
{
    /// <summary>
    /// A type without a row throws KeyNotFoundException.
    /// </summary>
    public string GetDescription(ResourceType resourceType) => LocalizationManager.GetTranslation(this[resourceType].Description);
}

public sealed class ResourceItemData
{
    /// <summary>
    /// Declared first, so its column is the table's key.
    /// </summary>
    public ResourceType ResourceType { get; init; }
    [Term]
    public string Description { get; init; }
}
