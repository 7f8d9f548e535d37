/*
 * Checks how solid shapes push bodies: sliding along walls, sharing an overlap, spreading a crowd
 * and stopping at a thin fence. Objects are placed or moved into each other, the loop runs on, and
 * the resulting positions are compared with the sums of radii and edges.
 */
namespace Drellix.Engine.Tests.Physics;

public class PushingTests : PhysicsTest
{
    [Fact]
    public void A_mover_pressed_along_a_wall_of_flush_blocks_slides_with_one_contact_each()
    {
        // The blocks join into one wall over x -1 to 9 whose lower face is y = 0, and the car
        // starts just touching it.
        for (int i = 0; i < 5; i++) Make($"wall{i}", i * 2, 1, Layers.Obstacle, Box(2, 2));
        var normals = new List<Vector2>();
        var car = Make("car", -0.5f, -0.5f, Layers.Player, new Body(), Circle(0.5f), new Ear { OnHeard = (_, contact) => normals.Add(contact.Normal) });
        for (int i = 0; i < 100; i++)
        {
            car.Transform.Position += new Vector3(0.08f, 0.08f, 0);
            World.Loop.Steps(1);
        }
        // A hundred steps of 0.08 add 8 to -0.5. Any catch on a seam between blocks would leave
        // the car short of 7.5.
        Assert.Equal(7.5f, car.Transform.Position.X, 0.01f);
        Assert.Equal(-0.5f, car.Transform.Position.Y, 0.01f);
        Assert.All(normals, normal => Assert.True(Vector2.Distance(normal, -Vector2.UnitY) < 0.01f, $"{normal}"));
        Assert.Equal(5, Trace.Count(line => line.StartsWith("car:hit")));
        // At x = 7.5 the car still touches the last block, so just the four before it have been
        // left.
        Assert.Equal(4, Trace.Count(line => line.StartsWith("car:part")));
    }

    [Fact]
    public void Two_units_part_evenly_and_what_is_not_pushed_stays()
    {
        var a = Make("a", 0, 0, Layers.Enemy, new Body(), Circle(0.5f));
        var b = Make("b", 0.6f, 0, Layers.Enemy, new Body(), Circle(0.5f));
        Step();
        // The circles overlap by 1 - 0.6 = 0.4 and each body gives way by half of it.
        Assert.Equal(-0.2f, a.Transform.Position.X, 0.001f);
        Assert.Equal(0.8f, b.Transform.Position.X, 0.001f);

        b.Get<Body>()!.Pushed = false;
        Step(b, -0.5f);
        Assert.Equal(0.3f, b.Transform.Position.X, 0.001f);
        // The overlap is now 0.5 and b does not give way, so a takes all of it and goes from -0.2
        // to -0.7.
        Assert.Equal(-0.7f, a.Transform.Position.X, 0.001f);
    }

    [Fact]
    public void A_crowd_on_one_spot_comes_apart_the_same_way_each_time()
    {
        string Run()
        {
            using var world = new World();
            world.Scenes.Open("Crowd");
            // Equal centres give no direction to part in, so the choice must not vary from run to
            // run. Each run has a world of its own.
            var crowd = Enumerable.Range(0, 30).Select(i => Make("unit", 10, 10, Layers.Enemy, new Body(), Circle(0.5f)).Transform).ToArray();
            world.Loop.Steps(200);
            for (int i = 0; i < crowd.Length; i++)
                for (int j = 0; j < i; j++) Assert.True(Vector3.Distance(crowd[i].Position, crowd[j].Position) > 0.97f);
            return string.Join(" ", crowd.Select(unit => unit.Position));
        }

        Assert.Equal(Run(), Run());
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(3)]
    [InlineData(40)]
    public void A_physics_move_keeps_the_depth_and_ends_at_a_thin_wall(float length)
    {
        Make("fence", 5, 0, Layers.Obstacle, Box(0.2f, 4));
        var car = Make("car", 0, 0, Layers.Player, new Body(), Circle(0.5f));
        car.Transform.Position = new Vector3(0, 0, -3);
        var body = car.Get<Body>()!;
        for (int i = 0; i < 100; i++)
        {
            body.MoveTo(body.Position + new Vector2(length, 0));
            World.Loop.Steps(1);
        }
        // The fence's face is at 4.9, less the radius of 0.5. With a length of 40 the first move
        // alone would leap over it.
        Assert.Equal(4.4f, car.Transform.Position.X, 0.02f);
        Assert.Equal(-3, car.Transform.Position.Z);
        body.MoveTo(default);
        // Stop drops the move just asked for, so the next step leaves the car where it is.
        body.Stop();
        World.Loop.Steps(1);
        Assert.Equal(4.4f, car.Transform.Position.X, 0.02f);
    }
}
