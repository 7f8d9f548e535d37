namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>What each level gives, the same for all weapon mods.</summary>
[BlueprintReader("WeaponModStat"), KeysFromZero]
public sealed class WMStatBlueprint : GenericBlueprintByRow<int, WMStatRecord>
{
    public ResourceRecord GetResourceToUpgrade(int level) => this[level].RequireResource;
}

public sealed class WMStatRecord
{
    public int Level { get; init; }

    /// <summary>Percent, counted from 0 to 100.</summary>
    public float AtkBonus { get; init; }

    /// <summary>Cost of the next level.</summary>
    public ResourceRecord RequireResource { get; init; }
}
