namespace Drellix.Game.Battle.Level;

/// <summary>Health of a thing of the map. Each change of it is told to the thing's own listeners.</summary>
/// <param name="weakness">Damage classes that hurt it more.</param>
/// <param name="signals">Those of the thing.</param>
public sealed class ConstructHealth(float value, WMGunType[] weakness, SignalBus signals)
{
    readonly EnemyHealthChangeSignal _enemyHealthChangeSignal = new();

    public float Value { get; private set; } = value;

    public float MaxValue { get; } = value;

    public bool IsGone => Value <= 0;

    /// <summary>Takes a hit and shows its number.</summary>
    public void Hit(in DamageInfo damage, IDamageFilter filter, Vector3 position)
    {
        float taken = filter.EnemyGetFilteredDamage(DamageServices.DamageOut(damage, MaxValue, out int state, weakness));
        Lose(taken);
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(taken, true, position, damage.damageType, state);
    }

    public void Lose(float amount)
    {
        Value = MathF.Min(Value - amount, MaxValue);
        signals.Fire<EnemyHitSignal>();
        _enemyHealthChangeSignal.currentHealth = Value;
        _enemyHealthChangeSignal.maxHealth = MaxValue;
        signals.Fire(_enemyHealthChangeSignal);
    }
}
