/*
 * Frees its prisoner once the vehicle comes within reach, and keeps the world's list of closed
 * prisons in step with its own enabled state.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Opens for a vehicle that stops beside it.</summary>
public sealed class TrialPrison : Component
{
    /// <summary>World units.</summary>
    const float Reach = 2.8f;

    [Setting(Required = true)] SceneObject _prisoner = null!;
    [Setting(Required = true)] SceneObject _freed = null!;

    /// <summary>Those that are still closed.</summary>
    public static List<TrialPrison> Closed(World world) => world.Part<List<TrialPrison>>();

    protected override void OnEnabled() => Closed(World).Add(this);

    protected override void OnDisabled() => Closed(World).Remove(this);

    protected override void OnStep()
    {
        // Only distance counts, not speed. Both sides are squared, which spares a root: 2.8 units
        // become 7.84.
        if (Vector2.DistanceSquared(TrialVehicle.Instance.Position, Transform.Position.Flat()) > Reach * Reach) return;
        _prisoner.Hide();
        PoolServices.SpawnEffect(_freed, Transform.Position, Rotations.OnMapUp);
        World.Audio.Play("pow_rescue");
        TrialHud.Instance.AddFreed();
        // Leads to OnDisabled, which takes it off the closed list.
        Enabled = false;
    }
}
