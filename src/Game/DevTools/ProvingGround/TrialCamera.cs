/*
 * Moves its object in fixed steps towards a goal that is worked out from the vehicle's place and
 * velocity, after starting right on that goal.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Follows the vehicle from behind and above, and looks a little ahead of it.</summary>
public sealed class TrialCamera : Component
{
    [Setting("From the vehicle, in world units.")] Vector3 _offset = new(0, -18.5f, -36.7f);
    /// <summary>
    /// The initial value belongs to _to alone; _from starts at zero.
    /// </summary>
    [Setting("Lower left and upper right corner of where the vehicle may stand in the middle.")] Vector2 _from, _to = new(32, 320);
    [Setting("How far it runs ahead, in seconds of the way.")] float _ahead = 0.2f;
    [Setting("Share of the way to its goal that it makes in a second.")] float _pull = 5;

    protected override void OnStarted() => Transform.Position = Goal();

    protected override void OnStep()
    {
        var at = Transform.Position;
        // The cap of 1 keeps a strong pull from overshooting the goal.
        Transform.Position = at + (Goal() - at) * MathF.Min(1, _pull * GameTime.StepLength);
    }

    Vector3 Goal()
    {
        var vehicle = TrialVehicle.Instance;
        // Clamped before the offset is added, so the limits hold for the point looked at and not
        // for the camera.
        return Vector2.Clamp(vehicle.Position + vehicle.Velocity * _ahead, _from, _to).At(0) + _offset;
    }
}
