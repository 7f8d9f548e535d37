/*
 * Holds once no linked action is left that has not ended; an empty list holds too.
 */
namespace Drellix.Game.Battle.Units;

public sealed class LinkedActionsEndCondition : ACondition
{
    [Setting] ABaseAction[] _linkedActions = [];

    public override bool IsFilled() => Array.TrueForAll(_linkedActions, static action => action.IsEnd);
}
