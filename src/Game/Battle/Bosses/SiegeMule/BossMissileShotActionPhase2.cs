/*
 * WayTo gives a missile four points: its start, two that are pushed sideways and up by chance, and
 * its goal. Shares, widths and heights are drawn anew for each point, so hardly two ways are
 * alike.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Missiles that swing out, to one side and to the other in turn.</summary>
public sealed class BossMissileShotActionPhase2 : AMissileSalvo
{
    [Setting("World units above the straight way, at least and at most.")] Vector2 deltaHeight = new(0, 2);
    [Setting("World units to the side, at least and at most.")] Vector2 deltaWidth = new(0, 4);
    [Setting("Where it swings out: shares of the way.")] Vector2 deltaP0 = new(0.2f, 0.3f);
    [Setting("Where it swings back: shares of the way.")] Vector2 deltaP1 = new(0.65f, 0.75f);

    /// <summary>
    /// Changes its sign with each way, so that missiles in a row swing out to opposite sides.
    /// </summary>
    int _right = 1;

    protected override Vector3[] WayTo(Vector3 from, Vector3 to)
    {
        _right = -_right;
        // By even chance the second point lies on the side of the first or on the other one, which
        // bends the way like an arc or like an S.
        int sideBack = World.Random.Range(0, 2) == 0 ? -1 : 1;
        return [from, Beside(deltaP0, _right, 1), Beside(deltaP1, _right * sideBack, 0.5f), to];

        Vector3 Beside(Vector2 share, int side, float size)
        {
            var way = to - from;
            var aside = way.Flat().Turned(-90).Normal() * (side * size * Draw(deltaWidth));
            return from + way * Draw(share) + aside.At(-size * Draw(deltaHeight));
        }
    }

    float Draw(Vector2 range) => World.Random.Range(range.X, range.Y);
}
