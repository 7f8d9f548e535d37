/*
 * Holds once the master action reports that it has ended.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class MasterActionEndCondition : ACondition
{
    [Setting] MasterAction _masterAction;

    public override bool IsFilled() => _masterAction.IsEnd;
}
