/*
 * Answers no to each question and keeps no state of its own.
 */
namespace Drellix.Game.Battle.Units;

public sealed class AlwaysFalseCondition : ACondition
{
    public override bool IsFilled() => false;
}
