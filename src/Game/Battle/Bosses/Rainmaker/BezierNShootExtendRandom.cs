/*
 * Draws one of _barrels by chance for each Shoot and passes its position to ShootFrom; Check adds
 * an empty _barrels to the mistakes of its base, as there would be nothing to draw from.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Each shot leaves out of any of its tubes.</summary>
public sealed class BezierNShootExtendRandom : BezierNShotExtend
{
    [Setting("The tubes.")] Transform[] _barrels = [];

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (_barrels.Length == 0) yield return "barrels is empty; a shot needs a tube.";
    }

    public override void Shoot() => ShootFrom(World.Random.Pick(_barrels).Position);
}
