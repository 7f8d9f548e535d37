namespace Drellix.Game.Battle.Bosses;

/// <summary>A boss whose armour changes during the fight: every hit passes its defend powers, one after the other.</summary>
public class BaseBoss : BaseEnemy
{
    /// <summary>Seconds from the first sight of a next body to its script.</summary>
    const float EntranceTime = 3;

    [Setting("Damage is shown where a hit lands, not over the boss.")] bool _showDamageAtContactPos;
    [Setting("Its next body, which is hidden until this one dies.")] BaseBoss? _next;

    readonly List<IBossDefendPower> _defendPowers = [];

    /// <summary>This one, and those that come after it.</summary>
    public int BodiesLeft => 1 + (_next?.BodiesLeft ?? 0);

    public override bool IsGuarded => base.IsGuarded || _defendPowers.Exists(static power => power is BossImmuPower);

    /// <summary>The same power may count several times.</summary>
    public void AddDefendPower(IBossDefendPower power) => _defendPowers.Add(power);

    public void RemoveDefendPower(IBossDefendPower power) => _defendPowers.Remove(power);

    public void ClearDefendPower() => _defendPowers.Clear();

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed() || IsExecuted(damage.killedBy)) return;
        float taken = ApplyDamage(damage, out int state);
        if (_showDamageAtContactPos) ShowDamage(MathF.Ceiling(taken), damage.damageType, state, damage.positionContact);
        else ShowDamage(MathF.Ceiling(taken), damage.damageType, state);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    public override void KnockOut()
    {
        if (!IsDestroyed()) _next?.Enter();
        base.KnockOut();
    }

    /// <summary>The level is won with its last boss, so the next body has to be there first.</summary>
    protected override void Die(KilledBy killedBy)
    {
        _next?.Enter();
        base.Die(killedBy);
    }

    protected override float AfterDefend(float damageIncome)
    {
        foreach (var power in _defendPowers) power.Defend(damageIncome, out damageIncome);
        return damageIncome;
    }

    void Enter()
    {
        if (Object.IsActive) return;
        Object.Show();
        foreach (var part in Object.GetAllBelow<BaseEnemy>(withInactive: true)) FireSignal(new EnemySpawnSignal { enemy = part });
        Later(Wait.Seconds(EntranceTime), StartActions);
    }
}

/// <summary>Changes the damage that a boss takes.</summary>
public interface IBossDefendPower
{
    void Defend(float damageIncome, out float damageOutcome);
}
