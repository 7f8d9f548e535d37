/*
 * Asks the area anew each time with the present place of the thing; a point on the edge counts as
 * outside.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Something is inside an area.</summary>
public sealed class InDropMineAreaCondition : ACondition
{
    [Setting("The thing.", Required = true)] Transform _barrel;
    [Setting] WagonDropMineArea _area;

    public override bool IsFilled() => _area.CheckPointInsideArea(_barrel.Position);
}
