/*
 * Counts down its life in each step, is drawn to a near vehicle, and goes back to its pool when it
 * is taken or its time is up.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Lies where a unit fell, and flies to a vehicle that comes near.</summary>
public sealed class TrialCoin : Component
{
    /// <summary>World units.</summary>
    const float Pull = 4.5f, Taken = 0.8f;

    /// <summary>World units a second.</summary>
    const float Speed = 16;

    [Setting("Seconds that it lies there.")] float _life = 15;
    [Setting] int _worth = 10;
    [Setting(Required = true)] SceneObject _taken = null!;

    float _left;

    /// <summary>
    /// Pooled coins are used again, so the time starts anew with each appearance.
    /// </summary>
    protected override void OnEnabled() => _left = _life;

    protected override void OnStep()
    {
        var vehicle = TrialVehicle.Instance.Position.At(Transform.Position.Z);
        float distance = Vector3.Distance(vehicle, Transform.Position);
        // The distance was measured before this move, so a coin that arrives now is taken in the
        // next step.
        if (distance < Pull) Transform.Position = Vectors.Toward(Transform.Position, vehicle, Speed * GameTime.StepLength);
        if (distance < Taken)
        {
            TrialHud.Instance.AddCoins(_worth);
            PoolServices.SpawnEffect(_taken, Transform.Position, Rotations.OnMapUp);
            World.Audio.Play("coin_pickup");
        }
        if (distance < Taken || (_left -= GameTime.StepLength) <= 0) PoolServices.DeSpawnObject(Object);
    }
}
