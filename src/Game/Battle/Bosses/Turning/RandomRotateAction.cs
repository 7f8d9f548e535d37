/*
 * Execute draws the goal once, before the base begins, and each step then turns to that same goal;
 * a draw in each step would make the part jitter.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns to somewhere beside a place.</summary>
public sealed class RandomRotateAction : ATurnAction
{
    [Setting("The place.", Required = true)] Transform _centerRotateTo;
    [Setting("Degrees beside it, counter-clockwise.")] float _minRandom = -20, _maxRandom = 20;

    Quaternion _goal;

    protected override Quaternion Goal => _goal;

    protected override float Accuracy => 1;

    public override void Execute()
    {
        var way = (_centerRotateTo.Position - _rotateBody.Position).Flat();
        // A place at 90 degrees gives a goal between 70 and 110.
        _goal = Heading.OfUnit(way.Turned(World.Random.Range(_minRandom, _maxRandom)).At(0));
        base.Execute();
    }
}
