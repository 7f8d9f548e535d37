namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>The latest hit on the squad, and the sums of the battle.</summary>
public struct DamageTakenInfo
{
    /// <summary>Before anything reduced it.</summary>
    public float DamageIncome;

    /// <summary>As abilities and powers would let it through, before defence.</summary>
    public float DamageTakenBeforeReduction;

    /// <summary>As abilities and powers would let it through, after defence.</summary>
    public float DamageTakenAfterReduction;

    public float FinalDamageTaken;

    /// <summary>Health and shields may not survive it.</summary>
    public bool MayBeFatal;

    public float TotalDamageTaken;

    /// <summary>Hits that did no damage count too.</summary>
    public int TotalHitReceivedCount;

    public void IncreaseHitCount() => TotalHitReceivedCount++;

    /// <summary>Forgets the latest hit.</summary>
    public void Reset() =>
        (DamageIncome, DamageTakenBeforeReduction, DamageTakenAfterReduction, FinalDamageTaken, MayBeFatal) = (0, 0, 0, 0, false);
}
