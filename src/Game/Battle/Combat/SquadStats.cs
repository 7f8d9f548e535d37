namespace Drellix.Game.Battle.Combat;

/// <summary>What the squad can do, from everything that is fitted, learned and built.</summary>
[Coming]
public sealed class SquadStats
{
    /// <summary>The slot of the vehicle on the field.</summary>
    public int CurrentSlot { get; private set; }

    /// <summary>By slot; null where no vehicle stands.</summary>
    public TotalStats?[] Totals { get; } = new TotalStats?[3];

    public TotalStats CurrentTotalStats => Totals[CurrentSlot]!;

    public TotalStats? GetTotalStatsAtSlot(int slot) => slot is >= 0 and < 3 ? Totals[slot] : null;

    /// <summary>0 when there is none.</summary>
    public int GetCurrentVehicleId() => 0;

    /// <summary>Damage a second of the slot's gun and drone.</summary>
    public float GetDPSAtSlot(int slot) => 0;

    public float GetCurrentDPS() => GetDPSAtSlot(CurrentSlot);
}
