/*
 * Listens to health changes on its signal bus and compares the share left with three thresholds.
 * Each one reached for the first time sets off its own event: a fire attached to the thing, an
 * explosion that swaps the models, or a routine that sends helpers. The thresholds are
 * independent, so one heavy hit can set off all three.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>What befalls a unit or a building as its health sinks: it burns, it blows up, it calls for help. Each happens once.</summary>
public sealed class ExplodeAction : Component
{
    /// <summary>Frames between two who come to help.</summary>
    const int FramesBetween = 20;

    [Setting("Burns on it. Left out, it never burns.")] SceneObject? _fireParticlePrefab;
    [Setting("The share of its health at which it catches fire.")] float _triggerFireValue = 0.5f;
    [Setting] float _fireEffectScale = 1;
    [Setting("Its explosion. Left out, it never blows up.")] SceneObject? _explodeParticlePrefab;
    /// <summary>
    /// Left at 0, it blows up only when no health is left.
    /// </summary>
    [Setting("The share of its health at which it blows up.")] float _triggerExplodeValue;
    [Setting] float _explosionEffectScale = 1;
    [Setting("Gone after the explosion.")] SceneObject? _baseModel;
    [Setting("Shown after the explosion.")] SceneObject? _explodeModel;
    [Setting("Who comes to help. Left out, nobody does.")] SceneObject? _spawnPrefab;
    [Setting("The share of its health at which it calls for help.")] float _triggerSpawnValue = 0.5f;
    [Setting("Where they come from.")] Transform? _spawnPoint;
    [Setting("How many come.")] int _numberSpawn = 1;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// Never cleared, so health that rises and sinks again sets nothing off twice.
    /// </summary>
    bool _isFireTriggered, _isExplodeTriggered, _isSpawnTriggered;

    /// <param name="health">The share that is left.</param>
    public void Trigger(float health)
    {
        if (_fireParticlePrefab is not null && IsFirst(ref _isFireTriggered, health <= _triggerFireValue))
            PoolServices.SpawnEffect(_fireParticlePrefab, Transform.Position, GameServices.RotIdentity, Transform, _fireEffectScale);
        if (_explodeParticlePrefab is not null && IsFirst(ref _isExplodeTriggered, health <= _triggerExplodeValue)) Explode(_explodeParticlePrefab);
        if (_spawnPrefab is not null && IsFirst(ref _isSpawnTriggered, health <= _triggerSpawnValue)) StartRoutine(SendHelp(_spawnPrefab));
    }

    /// <summary>
    /// With 100 of 200 left the share is 0.5, which at the default values starts the fire and the
    /// call for help, where their prefabs are set.
    /// </summary>
    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(signal => Trigger(signal.currentHealth / signal.maxHealth));

    /// <summary>
    /// Marks the event as done only when it is due, so a call that comes too early does not use it
    /// up.
    /// </summary>
    static bool IsFirst(ref bool isDone, bool isDue)
    {
        if (isDone || !isDue) return false;
        isDone = true;
        return true;
    }

    void Explode(SceneObject explosion)
    {
        _explodeModel?.Show();
        _baseModel?.Hide();
        PoolServices.SpawnEffect(explosion, Transform.Position, GameServices.RotIdentity, _explosionEffectScale);
    }

    IEnumerator<Wait> SendHelp(SceneObject template)
    {
        for (int i = 0; i < _numberSpawn; i++)
        {
            // The wait comes first, so even the first helper arrives 20 frames after the call.
            yield return Wait.PlayedFrames(FramesBetween);
            Reinforcements.SendOut(template, (_spawnPoint ?? Transform).Position, _signalBus);
        }
    }
}
