/*
 * Loads gun prices into the same record as drones and vehicles.
 */
namespace Drellix.Game.Definitions.Legacy;

[BlueprintReader("LegacyGuns")]
public sealed class LegacyGunBlueprint : GenericBlueprintByRow<int, LegacyItemRecord>;
