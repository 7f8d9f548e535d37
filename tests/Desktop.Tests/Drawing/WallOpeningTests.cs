using Drellix.Desktop.Drawing;
using Drellix.Desktop.Drawing.Models;
using Drellix.Engine.Maths;
using Drellix.Engine.Rendering;
using Drellix.Engine.Rendering.Models;
using Drellix.Engine.Rendering.Shapes;

namespace Drellix.Desktop.Tests.Drawing;

public sealed class WallOpeningTests
{
    [Theory]
    [InlineData(0, -3, true)]
    [InlineData(0, 6, false)]
    [InlineData(8, -3, false)]
    [InlineData(0, -16, false)]
    public void Only_a_wall_that_hides_the_squad_opens(float x, float y, bool opens)
    {
        var world = new World();
        var eye = new SceneObject("Eye");
        eye.Transform.Place(new Vector3(0, -18.5f, -36.7f), Rotations.FromEuler(-30, 0, 0));
        var camera = eye.Add<Camera>();
        new SceneObject("Squad").Add<KeptInSight>();
        var wall = new SceneObject("Wall") { Transform = { LocalPosition = new Vector3(x, y, 0) } };
        wall.Add<Box>().Size = new Vector3(3, 3, 4);
        var mesh = wall.Add<Mesh>();
        mesh.Role = MeshRole.Wall;
        world.Loop.Frames(1);

        var opening = new WallOpening();
        opening.Begin(new Frame(world.Scenery, camera, camera.View, new Vector2(720, 1280), 1, 0));
        Assert.Equal(opens, opening.Opens(mesh));
        Assert.Equal(opens, opening.IsNeeded);
    }
}
