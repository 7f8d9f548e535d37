namespace Drellix.Game.Battle.Level;

/// <summary>Health of a thing of the map.</summary>
/// <param name="weakness">Damage classes that hurt it more.</param>
public sealed class ConstructHealth(float value, WMGunType[] weakness)
{
    public float Value { get; private set; } = value;

    public float MaxValue { get; } = value;

    public void Modify(float delta) => Value = MathF.Min(Value + delta, MaxValue);

    /// <summary>Takes a hit and shows its number.</summary>
    public void Hit(in DamageInfo damage, IDamageFilter filter, Vector3 position)
    {
        float taken = filter.EnemyGetFilteredDamage(DamageServices.DamageOut(damage, MaxValue, out int state, weakness));
        Modify(-taken);
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(taken, true, position, damage.damageType, state);
    }
}
