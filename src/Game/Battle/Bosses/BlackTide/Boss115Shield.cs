namespace Drellix.Game.Battle.Bosses;

/// <summary>Plates in front of a boss. They catch all that hits them, until the script takes them away.</summary>
public sealed class Boss115Shield : BaseBoss
{
    public override void TakeDamage(DamageInfo damage)
    {
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
    }

    public override void TakeAffect(Type affect)
    {
    }

    public void InstantKill() => KnockOut();
}
