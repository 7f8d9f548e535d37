/*
 * A condition that does not hold, whatever the unit does.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class AlwaysFalseCondition : ACondition
{
    public override bool IsFilled() => false;
}
