namespace Drellix.Game.Battle.Combat.Shields;

/// <summary>
/// The shields of the squad, which take damage before health does. Those of vehicles off the field wait. Slots that do not exist
/// have none.
/// </summary>
/// <param name="initial">Health points for each slot.</param>
public sealed class VirtualHealthManager(IEnumerable<float> initial, SignalBus signalBus)
{
    readonly VirtualHealth[] _virtualHeals = [.. initial.Select(amount => new VirtualHealth(amount))];
    readonly PlayerVirtualHealthChangeSignal _virtualHealthChangeSignal = new();

    public float GetTotalVirtualHealAtSlot(int slot) => Find(slot)?.GetTotalVirtualHeal() ?? 0;

    public float GetHealAtType(int slot, VirtualHealthType type) => Find(slot)?.GetHealAtType(type) ?? 0;

    /// <param name="amount">Below 0 to take away, as far as there is any.</param>
    public void UpdateVirtualHeal(int slot, VirtualHealthType type, float amount)
    {
        if (amount == 0 || Find(slot) is not { } shields) return;
        if (amount > 0) shields.AddVirtualHeal(type, amount);
        else if (!shields.MinusVirtualHeal(type, amount)) return;
        Fire(slot, amount, type);
    }

    public void RemoveVirtualHealth(int slot, VirtualHealthType type) => UpdateVirtualHeal(slot, type, -GetHealAtType(slot, type));

    /// <summary>Shields of abilities go first.</summary>
    public void TakeDamage(int slot, float damageTaken, out float damageLeft)
    {
        damageLeft = damageTaken;
        Absorb(slot, VirtualHealthType.FromAbility, ref damageLeft);
        Absorb(slot, VirtualHealthType.FromHealingPower, ref damageLeft);
    }

    /// <summary>Shows the shields of the vehicle that has come onto the field.</summary>
    public void Fire(int slot) => Fire(slot, 0, VirtualHealthType.FromHealingPower);

    void Absorb(int slot, VirtualHealthType type, ref float damage)
    {
        float absorbed = MathF.Min(GetHealAtType(slot, type), damage);
        if (absorbed <= 0) return;
        UpdateVirtualHeal(slot, type, -absorbed);
        damage -= absorbed;
    }

    void Fire(int slot, float change, VirtualHealthType type)
    {
        _virtualHealthChangeSignal.Change(slot, change, GetTotalVirtualHealAtSlot(slot), type);
        signalBus.Fire(_virtualHealthChangeSignal);
    }

    VirtualHealth? Find(int slot) => slot >= 0 && slot < _virtualHeals.Length ? _virtualHeals[slot] : null;
}
