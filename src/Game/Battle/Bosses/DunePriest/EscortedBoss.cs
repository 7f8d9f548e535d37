namespace Drellix.Game.Battle.Bosses;

/// <summary>A boss whose escorts take most of the harm on themselves for as long as one of them stands. They fall with it.</summary>
public sealed class EscortedBoss : BaseBoss
{
    [Setting] BaseEnemy[] _escorts = [];
    [Setting("Share of the damage that reaches it meanwhile.")] float _reachingShare = 0.5f;

    public IEnumerable<BaseEnemy> Standing => _escorts.Where(static escort => !escort.IsDestroyed());

    protected override float AfterDefend(float damageIncome) => base.AfterDefend(damageIncome) * (Standing.Any() ? _reachingShare : 1);

    /// <summary>The level is won with the boss, so whatever counts dead units has to hear of the escorts first.</summary>
    protected override void Die(KilledBy killedBy)
    {
        foreach (var escort in Standing.ToArray()) escort.KnockOut();
        base.Die(killedBy);
    }
}
