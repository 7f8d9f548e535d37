namespace Drellix.Game.Battle.Squad;

/// <summary>Asked at each shot whether a strategy takes part.</summary>
public abstract class AWMShootStrategyCondition
{
    protected GunProcessor? _processor;

    public abstract bool IsFilled { get; }

    public virtual void Init(GunProcessor? processor) => _processor = processor;
}

public sealed class SSCAlwayRunCondition : AWMShootStrategyCondition
{
    public override bool IsFilled => true;
}

/// <summary>While no strategy of the gun has one of the effects that the row lists.</summary>
public sealed class SSCNoExistStrategyType(WMShootStrategyRunConditionRecord record) : AWMShootStrategyCondition
{
    public override bool IsFilled
    {
        get
        {
            if (_processor?.AWmShootStrategies is not { } strategies) return true;
            foreach (float type in record.FloatArr)
                if (strategies.ContainType((int)type)) return false;
            return true;
        }
    }
}

public sealed class WMShootStrategyConditionCreator(Container container, WMShootStrategyRunConditionBlueprint conditions)
{
    public AWMShootStrategyCondition CreateContactCondition(int id) =>
        Scripts.Create<AWMShootStrategyCondition>(container, conditions[id].Script, conditions[id]);
}
