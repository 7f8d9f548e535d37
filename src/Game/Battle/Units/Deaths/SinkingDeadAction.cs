/*
 * Ends a machine where it stands. A signal with health at zero or less spawns the explosion, turns
 * the collider off and starts a routine that waits, hides the shadow, lowers the whole unit step
 * by step and then despawns or hides it. OnEnabled brings shadow and collider back.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>A machine that dies bursts, lies there for a moment and sinks into the ground.</summary>
public sealed class SinkingDeadAction : Component
{
    [Setting("Clears the unit away at the end; else it is only hidden.")] bool _destroy = true;
    [Setting("Seconds until it sinks.")] float _waitTime = 2;
    [Setting("World units in a physics step.")] float _sinkingSpeed = 0.05f;
    [Setting("World units in all.")] float _sinkingToZ = 2;
    [Setting("The explosion; none without one.", PlaysOnce = true)] SceneObject? _deadEffect;
    [Setting("Size of the effect.")] float _effectScale = 1;
    [Setting("Lies on the ground and is gone before the unit sinks.")] SceneObject? _fakeShadow;
    [Setting] Collider? _collider;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnEnabled()
    {
        _fakeShadow?.Show();
        _collider?.Enabled = true;
    }

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0) return;
        if (_deadEffect is not null) PoolServices.SpawnEffect(_deadEffect, Transform.Position, GameServices.RotIdentity, _effectScale);
        _collider?.Enabled = false;
        // A further signal at zero or less begins the wait anew. Without this, two routines would
        // run side by side and sink the unit twice as fast.
        StopRoutines();
        StartRoutine(Sink());
    }

    IEnumerator<Wait> Sink()
    {
        yield return Wait.Seconds(_waitTime);
        _fakeShadow?.Hide();
        // Counts the way gone, not the height, so it does not matter where the unit starts: 2
        // units at 0.05 take about 40 steps.
        for (float sunk = 0; sunk < _sinkingToZ; sunk += _sinkingSpeed)
        {
            yield return Wait.Step;
            Transform.Position += Vector3.UnitZ * _sinkingSpeed;
        }
        if (_destroy) PoolServices.DeSpawnEnemy(Object, destroyIfNotPooled: true);
        else Object.Hide();
    }
}
