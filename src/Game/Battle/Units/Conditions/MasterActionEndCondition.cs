/*
 * Reads IsEnd at each question, so the answer follows the master action.
 */
namespace Drellix.Game.Battle.Units;

public sealed class MasterActionEndCondition : ACondition
{
    [Setting] MasterAction _masterAction;

    public override bool IsFilled() => _masterAction.IsEnd;
}
