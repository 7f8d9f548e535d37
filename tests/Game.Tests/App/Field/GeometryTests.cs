/*
 * Checks the helpers for vectors, planes, segments and rotations with values worked out by hand.
 * The map is the x-y plane and up is negative z, which explains the signs of the expected normals.
 * Apart from a few exact comparisons, results go through AssertNear, which allows for rounding.
 */
namespace Drellix.Game.Tests.App.Field;

public class GeometryTests
{
    static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(expected.Approximately(actual), $"{actual} is not {expected}");

    [Fact]
    public void Directions_turn_on_the_map()
    {
        // The last argument is the length of the result: (0, 2) turned by 90 degrees gives (-1,
        // 0), not (-2, 0).
        AssertNear(new(-1, 0, 0), VectorHelper.RotateBy(new(0, 2), 90, 1).At(0));
        // A zero direction counts as the x axis: 2 * (cos 30, sin 30) = (1.73, 1).
        AssertNear(new(MathF.Sqrt(3), 1, 0), VectorHelper.RotateBy(default, 30, 2).At(0));
        AssertNear(new(0, -3, 5), VectorHelper.Rotate2DBy(new(-1, 0, 5), 90, 3));
        // The height comes from the pivot, 7, not from the point, 5.
        AssertNear(new(1, 3, 7), VectorHelper.RotatePoint2DAroundPivot(new(2, 0, 5), new(1, 0, 7), 90, 3));
        // Each axis moves by at most 0.5 on its own, so z arrives at 0.2 while x and y are still
        // on their way.
        AssertNear(new(0.5f, -0.5f, 0.2f), VectorHelper.MoveToward(default, new(1, -5, 0.2f), 0.5f));
        AssertNear(new(3, 0.4f, 0), new Vector3(1, 1, -1).MoveTowards(new(3, 0.4f, 0), 2.2f));
        // The step of 0.05 holds back only x; y and z take the target's values at once.
        AssertNear(new(1.05f, 0.4f, -0.4f), new Vector3(1, 1, -1).MoveTowards(new(3, 0.4f, -0.4f), 0.05f));
    }

    [Fact]
    public void Planes_stand_across_the_way()
    {
        AssertNear(new(0, -1, 0), PlaneHelper.GetRightPerpendicularVectorAndParallelOxyFrom2Point(new(0, 0, -3), new(5, 0, 0)));
        // Without a way between the points the answer is that for a way along the x axis.
        AssertNear(new(0, -1, 0), PlaneHelper.GetRightPerpendicularVectorAndParallelOxyFrom2Point(Vector3.One, Vector3.One));
        AssertNear(new(0, 0, -1), PlaneHelper.GetIsoscelesPlaneNormalUpBetween2PointAndOxy(new(1, 2, -4), new(6, 9, -4)));
        // The way climbs at 45 degrees, and the normal leans back against it: (2, 0, -2) and (-1,
        // 0, -1) have a dot product of 0.
        AssertNear(new Vector3(-1, 0, -1) / MathF.Sqrt(2), PlaneHelper.GetIsoscelesPlaneNormalUpBetween2PointAndOxy(default, new(2, 0, -2)));
        AssertNear(default, PlaneHelper.GetIsoscelesPlaneNormalUpBetween2PointAndOxy(default, default));
    }

    /// <summary>
    /// The line starts at (0, 0, -2) and runs both ways: along (1, 0, -1) it meets height 0 behind
    /// its start, at -2 steps. A level line meets nothing and gives back its start.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1, 0, true, 2, 0, 0)]
    [InlineData(1, 0, -1, 0, true, -2, 0, 0)]
    [InlineData(1, 1, 0, 0, false, 0, 0, -2)]
    [InlineData(0, 1, -1, -5, true, 0, 3, -5)]
    public void Lines_meet_level_planes(float x, float y, float z, float plane, bool meets, float atX, float atY, float atZ)
    {
        Assert.Equal(meets, PlaneHelper.GetIntersectionOnPlaneParallelWithOxy(new(0, 0, -2), plane, new(x, y, z), out var at));
        AssertNear(new(atX, atY, atZ), at);
    }

    /// <summary>
    /// The first segment starts at zero. Touching at an end counts as meeting, but lying on the
    /// same line does not, nor does a crossing at (3, 3), beyond the end at (2, 2).
    /// </summary>
    [Theory]
    [InlineData(2, 2, 0, 2, 2, 0, true, 1, 1)]
    [InlineData(2, 2, 2, 2, 5, 0, true, 2, 2)]
    [InlineData(2, 2, 1, 1, 3, 3, false, 0, 0)]
    [InlineData(2, 2, 3, 0, 3, 9, false, 0, 0)]
    public void Segments_meet(float endX, float endY, float fromX, float fromY, float toX, float toY, bool meet, float atX, float atY)
    {
        Assert.Equal(meet, IntersectionHelper.Intersects(default, new(endX, endY), new(fromX, fromY), new(toX, toY), out var at));
        AssertNear(new(atX, atY, 0), at.At(0));
    }

    [Fact]
    public void Rotations_turn_about_their_own_axes_and_compare()
    {
        // Lying on its back, an object that turns about its own z axis turns about the world's y axis.
        var turned = QuaternionHelper.RotateBy(Rotations.FromEuler(-90, 0, 0), 90, QuaternionAxis.Z);
        AssertNear(-Vector3.UnitZ, Vector3.Transform(Vector3.UnitX, turned));
        Assert.Equal((true, false), (turned.ApproximatelyAngle(turned, 0.1f), turned.ApproximatelyAngle(turned, 0)));
        // A quaternion and its negative are the same rotation, so the sign must not matter.
        Assert.Equal((true, false), (turned.Approximately(-turned, 1e-4f), turned.Approximately(Quaternion.Identity, 0.1f)));
    }

    [Fact]
    public void Small_comparisons_hold_at_their_limits()
    {
        // Bit 0 and bit 8 give 1 + 256 = 257; layer 40 adds nothing to that.
        Assert.Equal(257, LayerHelper.GetLayer([0, 8, 40]));
        // With no axis chosen even equal vectors do not count as equal.
        Assert.False(Vector3.One.EqualsExtension(Vector3.One, false, false, false));
        Assert.Equal((true, false),
            (Vector3.One.EqualsExtension(new(1, 2, 1), true, false, true), Vector3.One.EqualsExtension(new(1, 2, 1), true, true, true)));
        // The limit applies to the squared distance: 0.09 gives 0.0081, below 0.01, and 0.11 gives
        // 0.0121, above it.
        Assert.Equal((true, false), (Vector3.Zero.Approximately(new(0.09f, 0, 0), 0.01f), Vector3.Zero.Approximately(new(0.11f, 0, 0), 0.01f)));
    }
}
