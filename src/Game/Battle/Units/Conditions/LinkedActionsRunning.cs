/*
 * Reads IsRunning at each question, so the answer follows the linked action.
 */
namespace Drellix.Game.Battle.Units;

public sealed class LinkedActionsRunning : ACondition
{
    [Setting] ABaseAction _linkedAction;

    public override bool IsFilled() => _linkedAction.IsRunning;
}
