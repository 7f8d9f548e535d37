/*
 * Holds once the linked action reports that it has ended.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class LinkedActionEndCondition : ACondition
{
    [Setting] ABaseAction _linkedAction;

    public override bool IsFilled() => _linkedAction.IsEnd;
}
