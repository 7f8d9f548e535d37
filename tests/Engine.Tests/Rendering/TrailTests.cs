/*
 * Tests that a rolling trail joins its points where the wheel ran ahead and leaves gaps where a
 * turn swept it sideways. The vehicle drives for 8 frames, turns by half a circle and drives back.
 */
namespace Drellix.Engine.Tests.Rendering;

public sealed class TrailTests : WorldTest
{
    /// <summary>A wheel runs ahead, and is swept half around the middle of its vehicle by turns that long.</summary>
    [Theory]
    [InlineData(180)]
    [InlineData(6)]
    public void A_wheel_leaves_no_track_while_its_vehicle_turns_on_the_spot(float degrees)
    {
        var vehicle = new SceneObject("Vehicle");
        var wheel = new SceneObject("Wheel", vehicle.Transform);
        wheel.Transform.LocalPosition = new Vector3(0.55f, 0, -0.6f);
        var trail = (Trail)wheel.Add(new Trail { Time = 10, Rolls = true });
        Drive();
        int straight = trail.Count;
        // This makes one frame of 180 degrees, or 30 frames of 6.
        for (float turned = 0; turned < 180; turned += degrees)
        {
            vehicle.Transform.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * MathF.PI / 180);
            World.Loop.Frames(1);
        }
        int turning = trail.Count - straight;
        Drive();
        for (int i = 0; i + 1 < trail.Count; i++)
        {
            // Both drives run along z, so neighbours with equal x were laid while driving.
            bool isAhead = MathF.Abs(trail[i].Place.X - trail[i + 1].Place.X) < 1e-3f;
            Assert.Equal(isAhead, !trail.IsGap(i));
        }
        // With 30 frames of turning, at most 20 points means that not every frame may add one.
        Assert.InRange(turning, 1, 20);

        void Drive()
        {
            for (int i = 0; i < 8; i++)
            {
                vehicle.Transform.Position += vehicle.Transform.Forward * 0.3f;
                World.Loop.Frames(1);
            }
        }
    }
}
