/*
 * Checks which of two flat burnt spots is still drawn when they lie close together. Burn makes a
 * spot, a few frames bring both to life, and Crowding must begin a frame before it is asked for
 * the share of either.
 */
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Drawing.Flat;
using Drellix.Engine.Maths;
using Drellix.Engine.Rendering;
using Drellix.Engine.Rendering.Effects;

namespace Drellix.Desktop.Tests.Drawing;

public sealed class CrowdingTests
{
    /// <summary>Two that overlap would add up to a dark hole, and a small one changes nothing within a large one.</summary>
    [Theory]
    [InlineData(1, 3, 0, 1)]
    [InlineData(4, 3, 1, 1)]
    [InlineData(1, 1, 1, 0)]
    public void Of_two_burnt_spots_in_one_place_one_is_drawn(float apart, float newSize, float older, float newer)
    {
        // With size 3 for both, 1 apart leaves the newer alone (0, 1), while 4 apart keeps both. A
        // newer one of size 1 beside the older of 3 gives way itself (1, 0).
        var world = new World();
        var eye = new SceneObject("Eye");
        eye.Transform.Place(new Vector3(0, -18.5f, -36.7f), Rotations.FromEuler(-30, 0, 0));
        var camera = eye.Add<Camera>();
        Particles first = Burn(0, 3), second = Burn(apart, newSize);
        world.Loop.Frames(3);

        var crowding = new Crowding();
        crowding.Begin(new Frame(world.Scenery, camera, camera.View, new Vector2(720, 1280), 1, 0));
        Assert.Equal((older, newer), (crowding.ShareOf(first), crowding.ShareOf(second)));
    }

    static Particles Burn(float x, float size)
    {
        var burn = new SceneObject("Burn") { Transform = { LocalPosition = new Vector3(x, 0, 0) } }.Add<Particles>();
        (burn.Look, burn.Burst, burn.Life, burn.Size, burn.Flat) = ("fx/scorch", 1, 9, size, true);
        // Comes after the settings, so that the burst starts with this look, size and life.
        burn.Restart();
        return burn;
    }
}
