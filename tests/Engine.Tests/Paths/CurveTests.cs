/*
 * Checks a curve through anchor points and a follower that travels along it. The curve's own
 * parameter runs evenly from anchor to anchor, while the follower's Fraction is a share of the
 * length; ShareAt leads from a distance to the parameter.
 */
namespace Drellix.Engine.Tests.Paths;

public class CurveTests : WorldTest
{
    static PathCurve Curve(bool closed, params Vector3[] points)
    {
        var made = new SceneObject("road");
        // The shift shows that points are local and results are in the world: anchor 2 is found at
        // 3.
        made.Transform.Position = new Vector3(1, 0, 0);
        return (PathCurve)made.Add(new PathCurve { Points = points, Closed = closed });
    }

    [Fact]
    public void A_curve_passes_its_anchors_evenly_in_its_parameter()
    {
        var curve = Curve(false, default, new(2, 0, 0), new(10, 0, 0));
        Assert.Equal((3, 10f), (curve.Count, curve.Length));
        Assert.Equal(new Vector3(3, 0, 0), curve.At(0.5f));
        Assert.Equal(new Vector3(3, 0, 0), curve.AtQuadratic(0.5f));
        Assert.Equal(new Vector3(11, 0, 0), curve.At(7));
        // Distance 5 of 10 lies at x = 1 + 5, though parameter 0.5 is the middle anchor at 3.
        Assert.Equal(6, curve.At(curve.ShareAt(5)).X, 0.02f);

        var ring = Curve(true, new(-5, 0, 0), new(0, 5, 0), new(5, 0, 0), new(0, -5, 0));
        Assert.Equal(ring.At(0), ring.At(1));
        // Longer than the four straight sides of about 7.07, but not longer than the circle of
        // radius 5.
        Assert.InRange(ring.Length, 4 * 7.08f, 10 * MathF.PI);
        Assert.Equal(default, Curve(false).At(0.5f) - new Vector3(1, 0, 0));
    }

    [Fact]
    public void Followers_go_by_speed_and_by_distance()
    {
        var curve = Curve(false, default, new(2, 0, 0), new(10, 0, 0));
        var follower = (CurveFollower)new SceneObject("jet").Add(new CurveFollower { Curve = curve, Speed = 5 });
        World.Loop.Steps(50);
        // 50 steps are one second, so speed 5 covers 5 of 10 units.
        Assert.Equal(0.5f, follower.Fraction, 1e-3f);
        Assert.Equal(6, follower.Transform.Position.X, 0.02f);
        Assert.Equal(Vector3.UnitX, follower.Transform.Forward, (a, b) => Vector3.Distance(a, b) < 1e-3f);
        World.Loop.Steps(60);
        Assert.Equal(1, follower.Fraction);

        follower.Speed = 0;
        follower.Move(-2.5f);
        World.Loop.Steps(5);
        Assert.Equal(0.75f, follower.Fraction, 1e-3f);
        curve.Closed = true;
        follower.Fraction = 0;
        // On a closed curve, going back from 0 wraps round to 0.75. Length is read after closing,
        // which adds a stretch.
        follower.Move(-curve.Length / 4);
        Assert.Equal(0.75f, follower.Fraction, 1e-3f);
    }
}
