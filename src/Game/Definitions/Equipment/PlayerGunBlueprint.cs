namespace Drellix.Game.Definitions.Equipment;

/// <summary>The guns built into the vehicles.</summary>
[BlueprintReader("PlayerGuns"), KeysFromZero]
public sealed class PlayerGunBlueprint : GenericBlueprintByRow<int, PlayerGunRecord>;

public sealed class PlayerGunRecord
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }
    public string Vehicle { get; init; }

    /// <summary>Shots a second.</summary>
    public float FireRate { get; init; }

    public int NoShots { get; init; }
    public float Speed { get; init; }

    /// <summary>Seconds that a bullet lives.</summary>
    public float LifeTime { get; init; }

    /// <summary>Percent.</summary>
    public float CritRate { get; init; }

    public float CritMultiply { get; init; }
    public float DPSMultiplier { get; init; }
    public PlayerGunLevelCollection GunLevelCollection { get; init; }

    static readonly float[] _perks = new float[GameServices.GetEnumCount<PerkStatType>()];

    public PlayerGunLevelRecord GetLevelRecord(int level) => GunLevelCollection[level];

    /// <summary>Guns have none; all entries are 0.</summary>
    public float[] GetPerks() => _perks;
}

public sealed class PlayerGunLevelCollection : SubBlueprintByRow<int, PlayerGunLevelRecord>;

public sealed class PlayerGunLevelRecord
{
    /// <summary>Level of the vehicle that carries the gun.</summary>
    public int Level { get; init; }

    /// <summary>Damage of a bullet.</summary>
    public float Damage { get; init; }
}
