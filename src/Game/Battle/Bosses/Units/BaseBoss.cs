namespace Drellix.Game.Battle.Bosses;

/// <summary>A boss whose armour changes during the fight: every hit passes its defend powers, one after the other.</summary>
public class BaseBoss : BaseEnemy
{
    [Setting("Damage is shown where a hit lands, not over the boss.")] bool _showDamageAtContactPos;

    readonly List<IBossDefendPower> _defendPowers = [];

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

    protected override float AfterDefend(float damageIncome)
    {
        foreach (var power in _defendPowers) power.Defend(damageIncome, out damageIncome);
        return damageIncome;
    }
}

/// <summary>Changes the damage that a boss takes.</summary>
public interface IBossDefendPower
{
    void Defend(float damageIncome, out float damageOutcome);
}
