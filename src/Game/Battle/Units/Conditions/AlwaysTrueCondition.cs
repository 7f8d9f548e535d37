/*
 * Answers yes to each question and keeps no state of its own.
 */
namespace Drellix.Game.Battle.Units;

public sealed class AlwaysTrueCondition : ACondition
{
    public override bool IsFilled() => true;
}
