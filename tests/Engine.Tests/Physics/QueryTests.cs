/*
 * Checks rays, casts, overlaps and closest points against places worked out by hand, and casts
 * also against a slow search. Objects are made at known places and then queried directly, mostly
 * without a step in between, because queries must see transforms as they stand. Calls that collect
 * several hits write into one shared array and return how many they found.
 */
namespace Drellix.Engine.Tests.Physics;

public class QueryTests : PhysicsTest
{
    /// <summary>
    /// Minus one has every bit set, so no layer is left out.
    /// </summary>
    const int All = -1;

    /// <summary>
    /// Each collecting call writes over it, and slots past the returned count may hold hits of an
    /// earlier call. Its eight slots are also the limit that the overlap test runs into.
    /// </summary>
    readonly CastHit[] _hits = new CastHit[8];

    [Fact]
    public void Rays_give_the_nearest_first_and_see_transforms_as_they_are_now()
    {
        var far = Make("far", 6, 0, Layers.Enemy, Circle(1));
        Make("near", 3, 0, Layers.Obstacle, Box(1, 1));
        Make("fog", 2, 0, Layers.Default, Circle(0.5f, trigger: true));
        // The direction has length 7, yet distances come out in units: 1.5 for the fog, 2.5 for
        // the box and 5 for the far circle.
        Assert.Equal(3, World.Physics.Ray(default, new Vector2(7, 0), 10, All, _hits));
        Assert.Equal("fog near far", string.Join(" ", _hits.Take(3).Select(hit => hit.Object.Name)));
        Assert.True(World.Physics.Ray(default, Vector2.UnitX, 10, All, out var hit, triggers: false));
        Assert.Equal((new Vector2(2.5f, 0), -Vector2.UnitX, 2.5f), (hit.Point, hit.Normal, hit.Distance));
        Assert.True(World.Physics.Ray(default, Vector2.UnitX, 10, Layers.MaskOf("Enemy"), out hit));
        Assert.Equal(5, hit.Distance, 1e-4f);

        far.Transform.Position = new Vector3(0, 9, 0);
        // No step has run since the move, so the query itself must pick up the new place.
        Assert.False(World.Physics.Ray(default, Vector2.UnitX, 10, Layers.MaskOf("Enemy"), out _));
        Assert.True(World.Physics.Ray(default, Vector2.UnitY, 10, Layers.MaskOf("Enemy"), out hit));
        Assert.Equal(8, hit.Distance, 1e-4f);
        far.SetActive(false);
        Assert.False(World.Physics.Ray(default, Vector2.UnitY, 10, All, out _));
    }

    [Fact]
    public void A_start_inside_is_a_hit_at_once_and_a_ray_without_length_meets_nothing()
    {
        Make("box", 0, 0, Layers.Obstacle, Box(4, 2));
        var inside = new Vector2(0, 0.8f);
        Assert.True(World.Physics.Ray(inside, Vector2.UnitX, 5, All, out var hit));
        // The ray goes along x, but the normal is that of the nearest face: the top at y = 1 is
        // just 0.2 away.
        Assert.Equal((0, Vector2.UnitY, inside), (hit.Distance, hit.Normal, hit.Point));
        Assert.False(World.Physics.Ray(inside, Vector2.UnitX, 0, All, out _));
        Assert.False(World.Physics.Ray(inside, default, 5, All, out _));
        // Unlike a ray, a cast without length still tests the place it stands on. This circle
        // reaches x = 1.9, inside the edge at 2; the next one stops at 2.1.
        Assert.Equal(1, World.Physics.CircleCast(new Vector2(2.4f, 0), 0.5f, Vector2.UnitY, 0, All, _hits));
        Assert.Equal(0, World.Physics.CircleOverlap(new Vector2(2.6f, 0), 0.5f, All, _hits));
        // Turned by 45 degrees the box points a corner at the edge and reaches 3 - 1.06 = 1.94.
        // Unturned it ends at 2.25.
        Assert.True(World.Physics.BoxCast(new Vector2(3, 0), new Vector2(1.5f), 45, default, 0.01f, All, out _));
        Assert.False(World.Physics.BoxCast(new Vector2(3, 0), new Vector2(1.5f), 0, default, 0.01f, All, out _));
    }

    [Fact]
    public void Shapes_follow_their_object_also_when_it_stands_on_the_map()
    {
        var beam = Make("beam", 0, 0, Layers.Obstacle, Box(1, 6));
        (Quaternion Turn, Vector2 Tip)[] cases =
        [
            (Quaternion.Identity, Vector2.UnitY), (Rotations.FromEuler(0, 0, 90), -Vector2.UnitX), (Rotations.Shot, Vector2.UnitY),
            (Rotations.Look(Vector3.UnitX, -Vector3.UnitZ), Vector2.UnitX), (Rotations.OnMapDown, -Vector2.UnitY),
        ];
        foreach (var (turn, tip) in cases)
        {
            beam.Transform.Rotation = turn;
            // The beam is 3 long from its centre to the tip, so a circle of 0.1 coming from 10
            // away travels 10 - 3 - 0.1 = 6.9. A wrong turn would show the side at 0.5 instead.
            Assert.True(World.Physics.CircleCast(tip * 10, 0.1f, -tip, 20, All, out var hit));
            Assert.Equal(6.9f, hit.Distance, 1e-3f);
            Assert.True(Vector2.Distance(tip * 3, beam.Get<BoxCollider>()!.ClosestPoint(tip * 5)) < 1e-4f);
        }
    }

    [Fact]
    public void Where_more_lie_in_a_circle_than_fit_the_nearest_count()
    {
        for (int i = 0; i < 20; i++) Make("far", 3 + i * 0.01f, 0, Layers.Enemy, Circle(0.2f));
        Make("near", 1, 0, Layers.Enemy, Box(0.4f, 0.4f));
        Make("here", 0, 0.1f, Layers.Enemy, Circle(0.2f));
        // All 22 objects lie within the circle, but there is room for eight.
        Assert.Equal(_hits.Length, World.Physics.CircleOverlap(default, 4, All, _hits));
        // The nearest are chosen but not sorted: here covers the centre of the circle and is still
        // listed after near.
        Assert.Equal(["near", "here"], _hits.Select(static hit => hit.Object.Name).Where(static name => name != "far"));
    }

    [Fact]
    public void A_hollow_outline_is_hollow()
    {
        // A horseshoe, open above.
        var shoe = new PolygonCollider { Points = [new(-2, 2), new(-2, -2), new(2, -2), new(2, 2), new(1, 2), new(1, -1), new(-1, -1), new(-1, 2)] };
        Make("shoe", 5, 5, Layers.Obstacle, shoe);
        // The inner walls are at x = 4 and 6, 1 away from the centre, and the inner floor is 1.5
        // below. A radius of 0.9 fits into the gap, 1.1 does not.
        Assert.Equal(0, World.Physics.CircleOverlap(new Vector2(5, 5.5f), 0.9f, All, _hits));
        Assert.Equal(1, World.Physics.CircleOverlap(new Vector2(5, 5.5f), 1.1f, All, _hits));
        Assert.True(World.Physics.Ray(new Vector2(5, 9), -Vector2.UnitY, 9, All, out var hit));
        // The ray enters through the opening and meets the inner floor at y = 4, not the top of
        // the shape at 7.
        Assert.Equal(5, hit.Distance, 1e-4f);
        Assert.Equal(new Vector2(4, 6), shoe.ClosestPoint(new Vector2(4.4f, 6)));
        Assert.Equal(new Bounds(new Vector3(2.99f, 2.99f, 0), new Vector3(7.01f, 7.01f, 0)), shoe.Bounds);
    }

    /// <summary>Casts through a crowded map against the slow way: the same shape moved on in small steps.</summary>
    [Fact]
    public void Casts_agree_with_small_steps()
    {
        // The fixed seed gives the same map and the same casts on each run.
        var random = new Random(3);
        float Draw(float size) => (random.NextSingle() * 2 - 1) * size;
        for (int i = 0; i < 60; i++)
        {
            Collider shape = i % 3 == 0 ? Circle(0.3f + random.NextSingle()) : Box(0.4f + random.NextSingle() * 3, 0.4f + random.NextSingle());
            Make("thing", Draw(60), Draw(60), Layers.Obstacle, shape).Transform.Euler = new Vector3(0, 0, random.Next(360));
        }
        int met = 0;
        for (int i = 0; i < 400; i++)
        {
            Vector2 from = new(Draw(60), Draw(60)), way = new Vector2(Draw(1), Draw(1)).Normal();
            float size = 0.2f + random.NextSingle(), angle = random.Next(90);
            bool isRound = i % 2 == 0;
            // Both ways of measuring go through this, and each call writes over the hits.
            int Touching(Vector2 at, float length) => isRound
                ? World.Physics.CircleCast(at, size, way, length, All, _hits)
                : World.Physics.BoxCast(at, new Vector2(size, size * 2), angle, way, length, All, _hits);

            // The slow way stops at the first sample that touches, so the true distance lies at
            // most 0.05 before it.
            float expected = 0;
            while (expected < 30 && Touching(from + way * expected, 0) == 0) expected += 0.05f;
            // The long cast has to come last, because the checks below read its first hit from the
            // shared array.
            bool isHit = Touching(from, 30) > 0;
            // A graze shorter than a small step may be missed by the slow way only.
            if (isHit && _hits[0].Distance < expected - 0.06f) Assert.True(Touching(from + way * (_hits[0].Distance + 1e-3f), 0) > 0);
            else Assert.Equal(expected < 30 ? MathF.Max(0, expected - 0.025f) : 30, isHit ? _hits[0].Distance : 30, 0.03f);
            // Counted so that the range at the end can rule out a run in which nearly all casts
            // hit or nearly none did.
            if (isHit) met++;
        }
        Assert.InRange(met, 100, 390);
    }

    [Fact]
    public void Steps_and_queries_allocate_nothing()
    {
        var movers = Enumerable.Range(0, 40).Select(i => Make("unit", i % 8, i / 8, Layers.Enemy, new Body(), Circle(0.4f)).Transform).ToArray();
        var shots = Enumerable.Range(0, 40).Select(i => Make("shot", i % 8, i / 8, Layers.PlayerShot, Circle(0.1f, trigger: true)).Transform).ToArray();
        void Run(int steps)
        {
            for (int step = 0; step < steps; step++)
            {
                // Units sway by 0.1 every other step and shots go through a cycle of four heights,
                // so contacts keep beginning and ending while memory is measured.
                for (int i = 0; i < movers.Length; i++) movers[i].Position = new Vector3(i % 8 + step % 2 * 0.1f, i / 8, 0);
                for (int i = 0; i < shots.Length; i++) shots[i].Position = new Vector3(i % 8, i / 8 + step % 4 * 0.5f, 0);
                World.Loop.Steps(1);
                World.Physics.BoxCast(default, Vector2.One, 30, Vector2.One, 9, All, _hits);
                World.Physics.Ray(default, Vector2.One, 9, All, out _);
            }
        }

        // The first run lets buffers grow to their full size, so that the second shows the steady
        // state.
        Run(200);
        Garbage.ExpectNone(() => Run(200));
    }
}
