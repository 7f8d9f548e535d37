namespace Drellix.Game.Battle.Strategies;

/// <summary>Away from the squad, up the map rather than down, where nothing stands in the way.</summary>
public sealed class RunAwayPlayerStrategy : AFixedWayStrategy
{
    const int Aside = 30, Tries = 36, Blocking = 1 << Layers.Obstacle | 1 << Layers.Construct;

    /// <summary>World units that must be free.</summary>
    const float Free = 10;

    /// <summary>Degrees from one try to the next.</summary>
    const float Step = 10;

    [Inject] readonly PlayerTransform _playerTrans;

    protected override Vector2 ChooseWay()
    {
        float angle = Vectors.AngleBetween(Vector2.UnitX, Here - _playerTrans.GetPosition.Flat()) + World.Random.Range(-Aside, Aside);
        var first = Angles.DirectionFromRight(angle);
        for (int i = 0; i < Tries; i++)
        {
            // To both sides in turns.
            float turned = (i + 1) / 2 * (i % 2 == 0 ? Step : -Step);
            var way = first.Turned(turned);
            if (!World.Physics.Ray(Here, way, Free, Blocking, out _)) return way;
        }
        return first;
    }
}
