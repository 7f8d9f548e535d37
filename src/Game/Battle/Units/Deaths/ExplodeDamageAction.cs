/*
 * Sets off a blast around a unit and kills the unit with it. A health signal or the check of
 * distance in each step calls Trigger, and _isExplodeTriggered keeps both from calling it again
 * until OnEnabled clears the flag. SuicideExplodeAction puts a warning and a delay before the same
 * blast, and a volley after it.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Blows a unit up, with all that stands near, when it comes close to its target or loses health.</summary>
public class ExplodeDamageAction : Component
{
    /// <summary>So much kills whatever its health.</summary>
    const float Deadly = 1e8f;

    [Setting] BaseEnemy _baseEnemy;
    [Setting("World units.")] float rangeExplode = 2;
    [Setting("The explosion.")] SceneObject? explodeParticlePrefab;
    [Setting("Size of the effect.")] float effectScale = 1;
    [Setting] bool _explodeByHPCondition;
    [Setting("Share of its health, 0 to 1.")] float _triggerHPValue;
    [Setting] bool _explodeByDistanceCondition;
    [Setting("World units between the edges of both.")] float _triggerDistanceValue;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IEnemyTarget _enemyTarget;
    [Inject] readonly EnemyBlueprint _enemies;

    protected bool _isExplodeTriggered;

    public virtual void Trigger()
    {
        // Set before any damage is dealt: if the deadly hit below raises a health signal,
        // OnHealthChange would otherwise call Trigger again from within it.
        _isExplodeTriggered = true;
        if (explodeParticlePrefab is not null) PoolServices.SpawnEffect(explodeParticlePrefab, Transform.Position, GameServices.RotIdentity, effectScale);
        BulletServices.DealExplodeDamage(Transform.Position, rangeExplode, _enemies.GetDamage(_baseEnemy.Id));
        _baseEnemy.TakeDamage(new DamageInfo(Deadly, 0, WMGunType.Neutral, KilledBy.Other));
        // Neither a guard nor a mission that limits hits keeps it whole.
        if (!_baseEnemy.IsDestroyed()) _baseEnemy.KnockOut();
    }

    protected override void OnEnabled() => _isExplodeTriggered = false;

    protected override void OnStarted()
    {
        if (_explodeByHPCondition) _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    protected override void OnStep()
    {
        if (_isExplodeTriggered || _baseEnemy.IsDestroyed()) return;
        float distance = Vector3.Distance(Transform.Position, _enemyTarget.GetCurrentTargetPosition());
        // With a trigger distance of 1, a target half size of 0.5 and an enemy size of 0.5, it
        // bursts at 2 units between the centres. Without the condition, only the unit's own size
        // counts.
        float reach = _explodeByDistanceCondition ? _triggerDistanceValue + _enemyTarget.TargetHalfSize : 0;
        if (distance <= reach + _baseEnemy.EnemySize) Trigger();
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // Compares the share that is left, so 25 of 100 sets off a value of 0.25; the equal case
        // counts.
        if (!_isExplodeTriggered && signal.currentHealth / signal.maxHealth <= _triggerHPValue) Trigger();
    }
}

/// <summary>Blows a unit up after a moment of warning, and with a last volley.</summary>
public sealed class SuicideExplodeAction : ExplodeDamageAction
{
    [Setting("What flies out of the blast.")] AEnemyShootStrategy? _shoot;
    [Setting("Seconds.")] float _delay = 0.3f;
    [Setting("Shown meanwhile, such as the reach of the blast.")] SceneObject? _warning;

    public override void Trigger()
    {
        // The flag is set before the wait, so that a second call during the delay does not start a
        // second burst.
        if (_isExplodeTriggered) return;
        _isExplodeTriggered = true;
        _warning?.Show();
        Later(Wait.Seconds(_delay), Burst);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _warning?.Hide();
    }

    void Burst()
    {
        _warning?.Hide();
        base.Trigger();
        _shoot?.Shoot();
    }
}
