/*
 * Reads IsEnd at each question, so the answer follows the linked action.
 */
namespace Drellix.Game.Battle.Units;

public sealed class LinkedActionEndCondition : ACondition
{
    [Setting] ABaseAction _linkedAction;

    public override bool IsFilled() => _linkedAction.IsEnd;
}
