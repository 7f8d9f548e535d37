namespace Drellix.Game.Battle.Units;

/// <summary>A unit that ends itself: its own great hit shows as a word.</summary>
public sealed class EnemySucide : BaseEnemy
{
    /// <summary>From here on no number is shown.</summary>
    const float WordFrom = 999;

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = ApplyDamage(damage, out int state);
        if (taken < WordFrom) ShowDamage(taken, damage.damageType, state);
        else if (UITextDamageManager.Exists)
            UITextDamageManager.Instance.ShowText(ScriptLocalization.call_boom, Transform.Position, DamageType.Normal);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
    }
}
