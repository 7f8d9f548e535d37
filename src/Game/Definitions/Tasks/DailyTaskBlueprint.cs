namespace Drellix.Game.Definitions.Tasks;

[BlueprintReader("DailyTask"), CsvHeaderKey("ID")]
public sealed class DailyTaskBlueprint : GenericBlueprintByRow<int, PlayerTaskRecord>;
