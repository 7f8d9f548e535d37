namespace Drellix.Game.Definitions.Buffs;

/// <summary>The guns of freed prisoners who escort the squad.</summary>
[BlueprintReader("PrisonerMinionGun")]
public sealed class PrisonerMinionGunBlueprint : GenericBlueprintByRow<WMGunType, PrisonerMinionGunRecord>;

public sealed class PrisonerMinionGunRecord
{
    public WMGunType GunType { get; init; }

    /// <summary>Class of the strategy that turns the gun.</summary>
    [Script<IWMRotateStrategy>]
    public string RotateStrategy { get; init; }

    public MinionGunRankCollection GunRankCollection { get; init; }
}

public sealed class MinionGunRankCollection : SubBlueprintByRow<int, MinionGunRankRecord>
{
    public MinionGunRankRecord GetDataByRank(int rank) =>
        TryGetValue(rank, out var record) ? record : throw new InvalidDataException($"Blueprint {nameof(MinionGunRankCollection)} doesn't contain rank {rank}");
}

public sealed class MinionGunRankRecord : BulletModifierRecord
{
    public int Rank { get; init; }

    /// <summary>Shots a second.</summary>
    public float FireRate { get; init; }

    public float Shotspeed { get; init; }

    /// <summary>Seconds that a bullet lives.</summary>
    public float Lifetime { get; init; }

    /// <summary>Damage of a bullet in percent of the squad's damage a second.</summary>
    public float DPS { get; init; }

    [RowOf<WMShootStrategyBlueprint>]
    public int[] ShootStrategies { get; init; }
}
