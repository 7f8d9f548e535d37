/*
 * Lobs a bullet at a random point around the goal, with a control point that rises ever faster
 * with distance until it reaches maxHeight.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Somewhere around the target, on a flat arc.</summary>
public class BezierNShotExtend : ALobStrategy
{
    [Setting("The highest control point, which shots of this distance have.")] float maxHeight = 10;
    [Setting("World units from the target.")] float randomRangeAroundTarget = 4;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (maxHeight <= 1) yield return $"maxHeight is {maxHeight}; it is above 1.";
    }

    public override void Shoot() => ShootFrom(Barrel.Position);

    protected void ShootFrom(Vector3 from)
    {
        var goal = Goal + (World.Random.InDisc() * randomRangeAroundTarget).At(0);
        // The cap keeps the divisor below from reaching 0: with maxHeight 10, a distance of 8
        // gives a height of 5, and 9 or more gives 10.
        float near = MathF.Min(Vector3.Distance(from, goal), maxHeight - 1);
        Throw(from, goal, maxHeight / (maxHeight - near));
    }
}
