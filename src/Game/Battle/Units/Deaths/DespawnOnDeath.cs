/*
 * Waits for a signal that shows health at zero or less, then after a delay gives the unit back to
 * its pool, or destroys it if it is not pooled.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Clears a unit away some time after its death.</summary>
public sealed class DespawnOnDeath : Component
{
    [Setting("Seconds.")] float _after = 1.5f;
    [Inject] readonly SignalBus _unit;

    protected override void OnStarted() => _unit.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) StartRoutine(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(_after);
        PoolServices.DeSpawnEnemy(Object, destroyIfNotPooled: true);
    }
}
