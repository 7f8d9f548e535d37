/*
 * Compares the current health with a fixed number of points, which itself still counts.
 */
namespace Drellix.Game.Battle.Units;

public sealed class HealthBelowCondition : ACondition
{
    [Setting("Points.")] float _triggerHealth;
    [Setting] BaseEnemy _base;

    public override bool IsFilled() => _base.Health <= _triggerHealth;
}
