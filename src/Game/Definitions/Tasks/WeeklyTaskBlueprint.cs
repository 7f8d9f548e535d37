/*
 * Reads the weekly tasks into PlayerTaskRecord rows, keyed by ID.
 */
namespace Drellix.Game.Definitions.Tasks;

[BlueprintReader("WeeklyTask"), CsvHeaderKey("ID")]
public sealed class WeeklyTaskBlueprint : GenericBlueprintByRow<int, PlayerTaskRecord>;
