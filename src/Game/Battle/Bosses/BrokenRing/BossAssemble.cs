namespace Drellix.Game.Battle.Bosses;

/// <summary>The heart of a boss that consists of parts. Nobody can aim at it: what hits a part hits it too, and it falls with the last one.</summary>
public sealed class BossAssemble : BaseBoss
{
    /// <summary>Health points beyond those that it has left.</summary>
    const float Surplus = 10;

    [Setting("Parts that must explode.")] int _totalFragment = 3;
    [Setting(Required = true)] BossAssembleFragment[] _fragments = [];
    [Inject] readonly SignalBus _signals;

    int _aliveFragment;

    IEnumerable<BossAssembleFragment> Standing => _fragments.Where(static fragment => !fragment.IsDestroyed());

    public override void StartActions()
    {
        _signals.Fire(new EnemyUntargetableSignal { baseEnemy = this, targetable = false });
        base.StartActions();
    }

    /// <summary>Whatever gets through to it counts for a part.</summary>
    public override void TakeDamage(DamageInfo damage) => Standing.FirstOrDefault()?.TakeDamage(damage);

    public void TakeFragmentDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        ApplyDamage(damage, out _);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _aliveFragment = _totalFragment;
        _signals.Subscribe<BossFragmentExplodeSignal>(OnFragmentExploded);
    }

    /// <summary>The level is won with it, so its parts fall first.</summary>
    protected override void Die(KilledBy killedBy)
    {
        foreach (var fragment in Standing.ToArray()) fragment.KnockOut();
        base.Die(killedBy);
    }

    void OnFragmentExploded()
    {
        _aliveFragment--;
        if (_aliveFragment > 0 || IsDestroyed()) return;
        TakeFragmentDamage(new DamageInfo(Health + Surplus, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        // Its armour keeps some of that off.
        KnockOut();
    }
}
