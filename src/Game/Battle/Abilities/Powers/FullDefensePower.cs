namespace Drellix.Game.Battle.Abilities;

/// <summary>Nothing harms the squad while somebody holds it: after a vehicle was lost, while it is pushed, on the way home.</summary>
public sealed class FullDefensePower : ADefendPower
{
    int _holders;

    public bool IsActivated => _holders > 0;

    public override bool IsActive => IsActivated;

    public void Hold() => _holders++;

    public void Release() => _holders = Math.Max(0, _holders - 1);

    public override void Defend(float baseDamage, out float damage) => damage = 0;

    public override int GetOutDamageOnly(float baseDamage) => 0;

    public override void ApplyEffect()
    {
    }

    public override void ApplyUpgradeEffect()
    {
    }

    /// <summary>Whoever holds it lets go by himself.</summary>
    public override void ForceStop()
    {
    }
}
