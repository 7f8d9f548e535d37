/*
 * Loads vehicle prices into the same record as guns and drones.
 */
namespace Drellix.Game.Definitions.Legacy;

[BlueprintReader("LegacyVehicles")]
public sealed class LegacyVehicleBlueprint : GenericBlueprintByRow<int, LegacyItemRecord>;
