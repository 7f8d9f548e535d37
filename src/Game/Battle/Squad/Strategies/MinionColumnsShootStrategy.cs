namespace Drellix.Game.Battle.Squad;

/// <summary>Bullets side by side. Numbers of the row: columns, world units between them.</summary>
public sealed class MinionColumnsShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : WMColumnsShootStrategy(record, conditionCreator)
{
    public override AWMShootStrategy? Clone() => null;
}
