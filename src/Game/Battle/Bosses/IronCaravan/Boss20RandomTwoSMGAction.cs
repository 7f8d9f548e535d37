/*
 * Draws a side for the walls, lets the guns of the other side fire, and lasts until the walls are
 * done. The guns have no end of their own, so OnStopped has to silence them.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Walls come down on one side, and guns fire in between on the other.</summary>
public sealed class Boss20RandomTwoSMGAction : BossExecuteAction
{
    [Setting] Boss20Phase3LinearSpreadShot _linearSpreadShotLeft, _linearspreadShotRight;
    [Setting] Boss20Phase3SpreadShot _spreadShotLeft, _spreadShotRight;

    protected override IEnumerator<Wait> Work()
    {
        bool isLeft = World.Random.Range(0, 2) == 0;
        var walls = isLeft ? _linearSpreadShotLeft : _linearspreadShotRight;
        walls.Shot();
        (isLeft ? _spreadShotRight : _spreadShotLeft).Shot();
        while (walls.IsShotting) yield return Wait.Step;
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        // The side drawn is known only in Work, so both sides get the order.
        _linearSpreadShotLeft.StopShot();
        _linearspreadShotRight.StopShot();
        _spreadShotLeft.StopShot();
        _spreadShotRight.StopShot();
    }
}
