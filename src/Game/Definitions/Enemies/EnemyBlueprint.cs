namespace Drellix.Game.Definitions.Enemies;

/// <summary>Enemies and bosses. Their numbers in the current battle come from the look-ups, which apply its difficulty.</summary>
[BlueprintReader("Enemy", "Boss")]
public sealed class EnemyBlueprint(LevelBlueprint levels, TrailerConfigsBlueprint trailerConfigs, MissionBlueprint missions, GameClientTracker tracker)
    : GenericBlueprintByRow<int, EnemyRecord>
{
    /// <summary>For settings that name a row.</summary>
    public const string Tables = "Enemy, Boss";

    readonly BattleScaling _scaling = new(levels, trailerConfigs, missions, tracker);

    public float GetHealth(int enemyId) => _scaling.ScaleHealth(this[enemyId].Hp, BattleScaling.IsBoss(enemyId));

    public float GetDamage(int enemyId) => _scaling.ScaleDamage(this[enemyId].Damage, BattleScaling.IsBoss(enemyId));

    public float GetContactDamage(int enemyId) => _scaling.ScaleContactDamage(this[enemyId].ContactDamage);

    public float GetContactDamageByHpPercent(int enemyId) => this[enemyId].ContactDamageByHpPercent;

    public int GetCoin(int enemyId) => _scaling.ScaleCoin(this[enemyId].Coin, BattleScaling.IsBoss(enemyId));

    public float GetShotSpeed(int enemyId) =>
        this[enemyId].ShotSpeed * (DrellixConfig.RemoteConfig.EnemyShootingSpeedRate is >= 0.2f and <= 5 and var rate ? rate : 1);
}

public sealed class EnemyRecord
{
    /// <summary>Above 9999 for bosses.</summary>
    public int ID { get; init; }

    /// <summary>Shown as it stands.</summary>
    public string Name { get; init; }

    /// <summary>Added to the nearness, 0 to 6, by which the player's guns choose their target.</summary>
    public float Priority { get; init; }

    public WMGunType[] DamageWeakness { get; init; }
    [NotNegative] public float Hp { get; init; }
    public float Def { get; init; }
    [NotNegative] public float Damage { get; init; }

    /// <summary>Shots a second.</summary>
    [NotNegative] public float FireRate { get; init; }

    public float AimTime { get; init; }

    /// <summary>Seconds of warning before a shot.</summary>
    public float AlertAttackTime { get; init; }

    /// <summary>Seconds of confusion before the player is locked on.</summary>
    public float DetectPlayerTime { get; init; }

    public float DetectRange { get; init; }
    public float AttackRange { get; init; }

    /// <summary>Within it an alerted enemy stays aggressive.</summary>
    public float AggroRange { get; init; }

    /// <summary>Within it any enemy stays aggressive.</summary>
    public float HardAggroRange { get; init; }

    /// <summary>How far away another enemy can alert this one.</summary>
    public float AggroSpreadRange { get; init; }

    public float ShotSpeed { get; init; }

    /// <summary>Seconds that a bullet lives.</summary>
    public float LifeTime { get; init; }

    /// <summary>Bullets a volley.</summary>
    public int NoShots { get; init; }

    /// <summary>Seconds after a volley.</summary>
    public float RestTime { get; init; }

    public float ContactDamage { get; init; }

    /// <summary>Added to the contact damage, in percent of the health of the vehicle that is hit.</summary>
    public float ContactDamageByHpPercent { get; init; }

    public float MovementSpeed { get; init; }
    public float Point { get; init; }
    [NotNegative] public int Coin { get; init; }
}
