/*
 * Looks after one spawned effect: Toggle makes it or gives it back, and a health signal at zero or
 * below gives it back too. Both ways out meet in Return.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>An effect that stays with a unit until it is switched off, or the unit dies.</summary>
[Partner]
public sealed class EnemyParticleToggle : Component
{
    [Setting("Its own object without one.")] Transform? _parentToSpawn;
    [Setting] SceneObject? _toggleParticlePrefab;
    [Setting("Seen from there.")] Vector3 _localPosOffset;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Inject] readonly SignalBus _signalBus;

    Transform? _spawnedParticle;

    public void Toggle(bool spawn)
    {
        if (_toggleParticlePrefab is null) return;
        if (!spawn) Return();
        else
        {
            // A second call with true keeps the effect that is there and only sets its place
            // again.
            _spawnedParticle ??= PoolServices.SpawnEffect(_toggleParticlePrefab, default, Quaternion.Identity, _parentToSpawn ?? Transform, _scaleFactor);
            _spawnedParticle.LocalPosition = _localPosOffset;
        }
    }

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) Return();
    }

    void Return()
    {
        if (_spawnedParticle.IsAlive()) PoolServices.DespawnEffectManual(_spawnedParticle);
        // Cleared even if the effect was already gone, so that the next Toggle(true) spawns a new
        // one.
        _spawnedParticle = null;
    }
}
