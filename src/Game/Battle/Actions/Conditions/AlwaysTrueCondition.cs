/*
 * A condition that holds at once, whatever the unit does.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class AlwaysTrueCondition : ACondition
{
    public override bool IsFilled() => true;
}
