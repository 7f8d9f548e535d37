/*
 * Gathers the perk columns of a record into one array indexed by PerkStatType, so that a perk can
 * be looked up by its kind. GetPerks builds the array through Fill, which derived records can
 * extend with perks of their own. Kinds that Fill does not set stay 0.
 */
namespace Drellix.Game.Definitions.Equipment;

/// <summary>The perks that drones and attachments share, in percent but for the flat defence.</summary>
public abstract class PerkRecord
{
    /// <summary>
    /// Null until the first call of GetPerks.
    /// </summary>
    float[]? _perks;

    public float PerkHp { get; init; }
    public float PerkDef { get; init; }
    public float PerkAtkOnKill { get; init; }
    public float PerkFlatDef { get; init; }
    public float PerkHpOnKill { get; init; }
    public float PerkVirtualHpOnKill { get; init; }
    public float PerkCritHitMultiplier { get; init; }
    public float PerkStatusResistance { get; init; }
    public float PerkDefPenetration { get; init; }
    public float PerkDefPenetrationPower { get; init; }

    /// <summary>One value for each perk kind. The array belongs to the record: copy it to change it.</summary>
    public float[] GetPerks()
    {
        // Later calls return the same array, so the columns must be set before the first one;
        // values set afterwards would not show.
        if (_perks is not null) return _perks;
        var perks = new float[GameServices.GetEnumCount<PerkStatType>()];
        Fill(perks);
        return _perks = perks;
    }

    /// <summary>
    /// An override must call this one too, as PlayerAttachmentLevelRecord does, or the shared perks
    /// stay 0.
    /// </summary>
    protected virtual void Fill(float[] perks)
    {
        perks[(int)PerkStatType.HPPercent] = PerkHp;
        perks[(int)PerkStatType.DefPercent] = PerkDef;
        perks[(int)PerkStatType.DMGIncreaseOnKillPercent] = PerkAtkOnKill;
        perks[(int)PerkStatType.DefFlat] = PerkFlatDef;
        perks[(int)PerkStatType.HPRecoveryOnKillPercent] = PerkHpOnKill;
        perks[(int)PerkStatType.VirtualHPIncreaseOnKillPercent] = PerkVirtualHpOnKill;
        perks[(int)PerkStatType.CritHitMultiPercent] = PerkCritHitMultiplier;
        perks[(int)PerkStatType.StatusResistancePercent] = PerkStatusResistance;
        perks[(int)PerkStatType.DefPenetrationPercent] = PerkDefPenetration;
        perks[(int)PerkStatType.DefPenetrationPowerPercent] = PerkDefPenetrationPower;
    }
}
