namespace Drellix.Game.Battle.Bosses;

/// <summary>The middle of a row of turrets. All of them share its health, show the damage, and fall with it.</summary>
public sealed class BossBlock : BaseBoss
{
    [Setting] BaseEnemy[] _fragments = [];

    /// <summary>By the last hit.</summary>
    public float DamageOut { get; private set; }

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        DamageOut = ApplyDamage(damage, out _);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    /// <summary>The level is won with the block, so whatever counts dead units has to hear of the others first.</summary>
    protected override void Die(KilledBy killedBy)
    {
        foreach (var fragment in _fragments) fragment.KnockOut();
        base.Die(killedBy);
    }
}
