namespace Drellix.Game.Battle.Combat.Shields;

/// <summary>The shields of one vehicle, by where they come from.</summary>
public sealed class VirtualHealth(float fromHealingPower)
{
    readonly float[] _value = [0, fromHealingPower];

    public float GetTotalVirtualHeal() => _value[0] + _value[1];

    public float GetHealAtType(VirtualHealthType type) => _value[(int)type];

    public void AddVirtualHeal(VirtualHealthType type, float amount) => _value[(int)type] += amount;

    /// <param name="amount">Below 0.</param>
    /// <returns>Whether there was anything to take.</returns>
    public bool MinusVirtualHeal(VirtualHealthType type, float amount)
    {
        ref float value = ref _value[(int)type];
        if (value <= 0) return false;
        value = MathF.Max(0, value + amount);
        return true;
    }
}
