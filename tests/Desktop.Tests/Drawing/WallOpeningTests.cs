/*
 * Checks when a wall or a machine opens to show the squad behind it, and how depths are shifted
 * for what has to be seen. Make sets up a tilted camera, something kept in sight at the origin and
 * one box, and begins a WallOpening with that camera's view. The tests then ask Opens about the
 * box, or read the plane and the depth offset directly.
 */
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Drawing.Models;
using Drellix.Engine.Maths;
using Drellix.Engine.Rendering;
using Drellix.Engine.Rendering.Models;
using Drellix.Engine.Rendering.Shapes;

namespace Drellix.Desktop.Tests.Drawing;

public sealed class WallOpeningTests
{
    /// <summary>
    /// Left here by Make for DepthAt, so Make has to run first.
    /// </summary>
    View _view;

    [Theory]
    [InlineData(0, -3, true)]
    [InlineData(0, 6, false)]
    [InlineData(8, -3, false)]
    [InlineData(0, -16, false)]
    public void Only_a_wall_that_hides_the_squad_opens(float x, float y, bool opens)
    {
        // The camera is at y = -18.5 and 36.7 high. A wall at -3 stands between it and the squad,
        // one at 6 behind the squad and one at x = 8 beside. At -16 the line of sight passes about
        // 32 above the ground, far over the wall.
        var wall = Make(new Vector3(x, y, 0), new Vector3(3, 3, 4), out var opening);
        wall.Role = MeshRole.Wall;
        Assert.Equal(opens, opening.Opens(wall));
        Assert.Equal(opens, opening.IsNeeded);
    }

    [Theory]
    [InlineData(0, 0, true, true)]
    [InlineData(1.5f, 3, true, true)]
    [InlineData(2.6f, 0, true, false)]
    [InlineData(0, 7, true, false)]
    [InlineData(0, 0, false, false)]
    public void A_long_machine_opens_over_the_squad_and_not_beside_it(float x, float y, bool isMachine, bool opens)
    {
        // The box is 2 wide and 9 long. At (1.5, 3) it spans x from 0.5 to 2.5 and y from -1.5 to
        // 7.5 and opens; at x = 2.6 it begins at 1.6, and at y = 7 it begins at 2.5 behind the
        // squad.
        var wagon = Make(new Vector3(x, y, -1), new Vector3(2, 9, 1.6f), out var opening);
        wagon.Opens = isMachine;
        Assert.Equal(opens, opening.Opens(wagon));
        Assert.Equal(opens, opening.IsNeeded);
    }

    /// <summary>The top of a rock beside the squad hides its nose; what stands right before the nose hides nothing.</summary>
    [Theory]
    [InlineData(0.3f, 2.2f, true)]
    [InlineData(0.3f, 0.2f, false)]
    [InlineData(1.2f, 1.5f, false)]
    public void The_top_of_a_wall_opens_further_ahead_than_its_foot(float ahead, float height, bool opens)
    {
        Make(new Vector3(0, -3, 0), Vector3.One, out var opening);
        // The plane is positive where a wall opens. Height goes in as -z, so 0.3 ahead is open at
        // 2.2 up but not at 0.2. The box itself plays no part here.
        Assert.Equal(opens, Vector4.Dot(opening.WallPlane, new Vector4(0, ahead, -height, 1)) > 0);
    }

    /// <summary>Its wheels are drawn over the roof of a truck that rams it, and its roof below a helicopter.</summary>
    [Theory]
    [InlineData(0, 1.6f, true)]
    [InlineData(1.2f, 3.2f, false)]
    public void What_has_to_be_seen_is_drawn_over_what_drives_and_below_what_flies(float height, float other, bool isOver)
    {
        Make(new Vector3(0, -3, 0), Vector3.One, out var opening);
        // A smaller depth is nearer to the eye. The offset must bring a foot at 0 before a roof at
        // 1.6, but not something at 1.2 before what flies at 3.2.
        Assert.Equal(isOver, DepthAt(height) - opening.Foremost < DepthAt(other));

        float DepthAt(float up)
        {
            var point = Vector4.Transform(new Vector3(0, 0, -up), _view.Matrix);
            return point.Z / point.W;
        }
    }

    Mesh Make(Vector3 place, Vector3 size, out WallOpening opening)
    {
        var world = new World();
        var eye = new SceneObject("Eye");
        eye.Transform.Place(new Vector3(0, -18.5f, -36.7f), Rotations.FromEuler(-30, 0, 0));
        var camera = eye.Add<Camera>();
        new SceneObject("Squad").Add<KeptInSight>();
        var thing = new SceneObject("Thing") { Transform = { LocalPosition = place } };
        thing.Add<Box>().Size = size;
        var mesh = thing.Add<Mesh>();
        world.Loop.Frames(1);

        opening = new WallOpening();
        _view = camera.View;
        opening.Begin(new Frame(world.Scenery, camera, _view, new Vector2(720, 1280), 1, 0));
        return mesh;
    }
}
