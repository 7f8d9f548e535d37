/*
 * Compares the share of health left with the threshold, inclusive: at 0.5, exactly half fills it,
 * as does less.
 */
namespace Drellix.Game.Battle.Units;

public sealed class HealthPercentBelowCondition : ACondition
{
    [Setting("0 to 1.")] float _triggerHealthPercent;
    [Setting] public BaseEnemy Base { get; set; }

    public override bool IsFilled() => Base.Health / Base.MaxHealth <= _triggerHealthPercent;
}
