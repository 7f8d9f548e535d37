/*
 * Compares the share of health left with the threshold, inclusive: at 0.5, exactly half fills it.
 */
namespace Drellix.Game.Battle.Units;

public sealed class HealthPercentAboveCondition : ACondition
{
    [Setting("0 to 1.")] float _triggerHealthPercent;
    [Setting] BaseEnemy _base;

    public override bool IsFilled() => _base.Health / _base.MaxHealth >= _triggerHealthPercent;
}
