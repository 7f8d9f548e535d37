/*
 * Loads drone prices into LegacyItemRecord, the record that guns and vehicles share.
 */
namespace Drellix.Game.Definitions.Legacy;

[BlueprintReader("LegacyDrones")]
public sealed class LegacyDroneBlueprint : GenericBlueprintByRow<int, LegacyItemRecord>;
