/*
 * Checks the conversions between angles in degrees and quaternions, and the helpers that look
 * along a direction or turn toward a target. Forward is Z and up is Y, and results are compared by
 * where these axes end up.
 */
namespace Drellix.Engine.Tests.Maths;

public class RotationTests
{
    static void AssertNear(Vector3 expected, Vector3 found) => Assert.True((expected - found).Length() < 1e-3f, $"expected {expected}, found {found}");

    [Theory]
    [InlineData(-90, 270, 90, 0, 1, 0)]
    [InlineData(90, 0, 180, 0, -1, 0)]
    [InlineData(-90, 0, 0, 0, 1, 0)]
    public void Angles_are_applied_z_then_x_then_y(float x, float y, float z, float forwardX, float forwardY, float forwardZ)
    {
        // With -90, 270, 90, up goes to -X by the turn about Z, stays there under X and ends at -Z
        // by the turn about Y. Another order would end elsewhere.
        var turn = Rotations.FromEuler(x, y, z);
        AssertNear(new Vector3(forwardX, forwardY, forwardZ), Vector3.Transform(Vector3.UnitZ, turn));
        AssertNear(new Vector3(0, 0, -1), Vector3.Transform(Vector3.UnitY, turn));
        // With a tilt of 90 degrees several sets of angles mean the same turn, so the turns are
        // compared and not the angles.
        Assert.True(Rotations.AreNear(turn, Rotations.FromEuler(Rotations.ToEuler(turn))));
    }

    [Fact]
    public void A_tilt_reads_back_in_0_to_360() => AssertNear(new Vector3(330, 0, 0), Rotations.ToEuler(Rotations.FromEuler(-30, 0, 0)));

    [Fact]
    public void Looking_puts_forward_first_and_up_as_near_as_can_be()
    {
        var turn = Rotations.Look(new Vector3(1, 1, 0), new Vector3(0, 0, -1));
        AssertNear(Vector3.Normalize(new Vector3(1, 1, 0)), Vector3.Transform(Vector3.UnitZ, turn));
        AssertNear(new Vector3(0, 0, -1), Vector3.Transform(Vector3.UnitY, turn));
        AssertNear(Vector3.Normalize(new Vector3(1, -1, 0)), Vector3.Transform(Vector3.UnitX, turn));
        // A zero vector has no direction, so no turn comes back.
        Assert.Equal(Quaternion.Identity, Rotations.Look(Vector3.Zero));
        AssertNear(Vector3.UnitY, Vector3.Transform(Vector3.UnitZ, Rotations.Look(Vector3.UnitY)));
    }

    [Fact]
    public void Turning_stops_at_the_target()
    {
        var from = Quaternion.Identity;
        var to = Rotations.FromEuler(0, 0, 90);
        Assert.Equal(60, Rotations.Angle(Rotations.Toward(from, to, 30), to), 2);
        // A step larger than the 90 degrees left ends on the target and doesn't pass it.
        Assert.True(Rotations.AreNear(to, Rotations.Toward(from, to, 400)));
    }
}
