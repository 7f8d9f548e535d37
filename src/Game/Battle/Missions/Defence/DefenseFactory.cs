/*
 * Keeps the health of the factory and reports its losses. Damage counts through TakeDamage alone;
 * the other damage and affect methods do nothing. Every blow that counts fires the same signal
 * object with a new value, so a listener that needs the value later has to copy it.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>The factory that is defended. With it the mission is lost.</summary>
public sealed class DefenseFactory : Component, ICombat
{
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly MissionConfigsBlueprint _configsBlueprint;

    readonly FactoryHealthChangeSignal _factoryHealthChangeSignal = new();
    float _health, _maxHealth;

    public void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed() || LevelManager.Instance.IsOver) return;
        // Flat damage and a percentage of full health add up: 50 and 10 percent of 2000 take 250.
        float taken = damage.trueDamage + damage.damageByHpPercent * _maxHealth / 100;
        _health = MathF.Max(0, _health - taken);
        if (_health <= 0) LevelManager.Instance.State = LevelState.Defeat;
        _factoryHealthChangeSignal.healthPercent = _health / _maxHealth;
        _signalBus.Fire(_factoryHealthChangeSignal);
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowLoss(taken, Transform);
    }

    /// <summary>What has fallen stays so.</summary>
    public void TakeHeal(HealInfo heal)
    {
        if (!IsDestroyed()) _health = MathF.Min(_maxHealth, _health + heal.flatHeal);
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
    }

    public void TakeAffectDamage(DamageInfo damage)
    {
    }

    public void TakeAffect(Type affect)
    {
    }

    public bool IsDestroyed() => _health <= 0;

    /// <summary>
    /// Until this has run, health is 0 and the factory counts as destroyed.
    /// </summary>
    protected override void OnCreated()
    {
        _maxHealth = _configsBlueprint.GetDefenseTowerHealth();
        _health = _maxHealth;
    }
}
