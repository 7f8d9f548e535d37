/*
 * Checks that the camera's ways between world and screen agree with each other, with the drawing
 * matrix and with the field the game shows. The constructor sets up one tilted camera, and each
 * test sends points through it and back. The screen is 1080 by 1920 pixels with y counted upwards,
 * and picture shift and shakes are tested for what they may and may not change.
 */
namespace Drellix.Engine.Tests.Rendering;

public sealed class CameraTests : WorldTest
{
    readonly Camera _camera;

    public CameraTests()
    {
        _camera = new SceneObject("Camera").Add<Camera>();
        _camera.Transform.Place(new Vector3(0, -18.5f, -36.7f), Rotations.FromEuler(-30, 0, 0));
    }

    [Fact]
    public void The_battle_camera_shows_a_field_of_17_by_38_units()
    {
        // Taken at the height of the origin, because under the tilt the visible width changes from
        // the foot to the top of the screen.
        var left = _camera.ScreenToPlane(new Vector2(0, _camera.WorldToScreen(default).Y), 0)!.Value;
        var top = _camera.ScreenToPlane(new Vector2(540, 1920), 0)!.Value;
        var foot = _camera.ScreenToPlane(new Vector2(540, 0), 0)!.Value;
        Assert.Equal(-8.5f, left.X, 0.5f);
        Assert.Equal(26, top.Y, 1f);
        // From -12 to 26 makes the 38 units of length, and 8.5 to either side the 17 of width.
        Assert.Equal(-12, foot.Y, 1f);
        // The vehicle stands a little below the middle.
        Assert.InRange(_camera.WorldToScreen(default).Y, 780, 960);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 150)]
    [InlineData(21, 0)]
    public void Points_come_back_from_the_screen(float orthographicSize, float shift)
    {
        (_camera.OrthographicSize, _camera.Shift) = (orthographicSize, new Vector2(shift, -shift));
        var place = new Vector3(3, 7, -2);
        // X and y are pixels and z is the depth, without which the point could not be found again.
        var screen = _camera.WorldToScreen(place);
        Assert.True(Vector3.Distance(place, _camera.ScreenToWorld(screen)) < 0.001f);
        // Without the depth a plane has to settle the place, here the one at the point's own z of
        // -2.
        Assert.True(Vector3.Distance(place, _camera.ScreenToPlane(screen.Flat(), -2)!.Value) < 0.001f);

        // The matrix of the picture and the rules' projection are one.
        var drawn = Vector4.Transform(new Vector4(place, 1), _camera.View.Matrix);
        // The matrix gives -1 to 1 across the picture, so 0 becomes pixel 540 and 1 becomes 1080.
        Assert.Equal(screen.X, (drawn.X / drawn.W + 1) * 540, 0.1f);
        Assert.Equal(screen.Y, (drawn.Y / drawn.W + 1) * 960, 0.1f);
        Assert.InRange(drawn.Z / drawn.W, -1, 1);

        // A step aside is as long in the picture as its width there says.
        var aside = _camera.WorldToScreen(place + _camera.View.Right);
        // Right is one unit long. If 18 units fit into the width at that depth, the step covers 60
        // pixels.
        Assert.Equal(1080 / _camera.View.WidthAt(place), aside.X - screen.X, 0.01f);
    }

    /// <summary>What rules measure from the camera stays the same.</summary>
    [Fact]
    public void A_shifted_picture_shows_all_that_comes_into_it()
    {
        // The centre lies 150 pixels left of the screen and the ball is too small to reach in. A
        // shift of 200 brings it to x = 50.
        var ball = new Sphere(_camera.ScreenToPlane(new Vector2(-150, 700), 0)!.Value, 0.5f);
        var (before, aim) = (_camera.WorldToScreen(ball.Centre), _camera.ThroughToPlane(ball.Centre, -3));
        Assert.False(_camera.View.Sees(ball));
        _camera.Shift = new Vector2(200, 90);
        Assert.True(_camera.View.Sees(ball));
        Assert.True(Vector3.Distance(before + new Vector3(200, 90, 0), _camera.WorldToScreen(ball.Centre)) < 0.01f);
        // Aiming must not follow the shift, or moving the picture would change what the rules hit.
        Assert.Equal(aim, _camera.ThroughToPlane(ball.Centre, -3));
    }

    [Fact]
    public void What_lies_behind_has_a_negative_distance() =>
        Assert.True(_camera.WorldToScreen(_camera.Position - _camera.Forward * 5).Z < 0);

    [Fact]
    public void Shakes_move_the_picture_but_not_the_aim()
    {
        var before = _camera.WorldToScreen(default);
        World.Shakes.Short3D(0.4f, 20, 4);
        World.Loop.Frames(2);
        // Proves that the shake is running, since the next check would otherwise pass without one.
        Assert.NotEqual(default, World.Shakes.Move);
        Assert.Equal(before, _camera.WorldToScreen(default));
        World.Loop.Frames(20);
        Assert.Equal(default, World.Shakes.Move);
    }
}
