namespace Drellix.Game.Battle.Units;

/// <summary>Stands on a body that vehicles bounce off: it takes the ram damage and says what the vehicle suffers.</summary>
public class AssaultKnockBackListener : Component
{
    [Setting("Takes the ram damage; the one on this object by itself.")] protected ICombat? _combat;
    [Setting("Heard at each ram.", Names = "Sound")] string _audioName = "";
    [Inject] readonly SignalBus _signalBus;

    public float CaughtDamage { get; protected set; }

    /// <summary>Of the vehicle's full health.</summary>
    public float CaughtDamageByHpPercent { get; protected set; }

    /// <summary>A wreck stops nobody.</summary>
    public bool IsActive { get; private set; }

    public virtual void TakeDame(float damage, WMGunType damageClass)
    {
        if (_audioName.Length > 0) AudioManager.Play2DSfx(_audioName);
        _combat?.TakeDamage(new DamageInfo(damage, 0, damageClass, KilledBy.PlayerShot));
    }

    protected override void OnEnabled() => IsActive = true;

    protected override void OnStarted()
    {
        _combat ??= Get<ICombat>();
        _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) IsActive = false;
    }
}

/// <summary>A body that vehicles bounce off, with the contact damage of a unit's table.</summary>
public class AssaultEnemyKnockBackListener : AssaultKnockBackListener
{
    [Setting] BaseEnemy _unit;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override void OnStarted()
    {
        base.OnStarted();
        CaughtDamage = _enemies.GetContactDamage(_unit.Id);
        CaughtDamageByHpPercent = _enemies.GetContactDamageByHpPercent(_unit.Id);
    }
}

/// <summary>For units that can be rammed only at times. Else it is they who ram, with the damage of their shots.</summary>
[Partner]
public sealed class AssaultKnockBackDynamicListener : AssaultKnockBackListener
{
    [Setting] BaseEnemy _unit;
    [Setting("Factor on the ram damage that it takes.")] int _damageMultiply = 1;
    [Inject] readonly EnemyBlueprint _enemies;

    bool _isTakeDamage = true;

    public bool IsTakeDamage
    {
        get => _isTakeDamage;
        set
        {
            _isTakeDamage = value;
            CaughtDamage = value ? _enemies.GetContactDamage(_unit.Id) : _enemies.GetDamage(_unit.Id);
        }
    }

    public override void TakeDame(float damage, WMGunType damageClass) => base.TakeDame(CalculateDamageTaken(damage), damageClass);

    public float CalculateDamageTaken(float damage) => _isTakeDamage ? damage * _damageMultiply : 0;

    protected override void OnStarted()
    {
        base.OnStarted();
        IsTakeDamage = true;
    }
}
