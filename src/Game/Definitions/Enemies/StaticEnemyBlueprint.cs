namespace Drellix.Game.Definitions.Enemies;

/// <summary>Turrets, constructs, mines and other things of the map that can be hit.</summary>
[BlueprintReader("StaticEnemy")]
public sealed class StaticEnemyBlueprint(LevelBlueprint levels, TrailerConfigsBlueprint trailerConfigs, MissionBlueprint missions, GameClientTracker tracker)
    : GenericBlueprintByRow<int, StaticEnemyRecord>
{
    readonly BattleScaling _scaling = new(levels, trailerConfigs, missions, tracker);

    public float GetHealth(int enemyId) => _scaling.ScaleHealth(this[enemyId].Hp, isBoss: false);

    public float GetContactDamage(int enemyId) => _scaling.ScaleContactDamage(this[enemyId].ContactDamage);

    public float GetContactDamageByHpPercent(int enemyId) => this[enemyId].ContactDamageByHpPercent;

    public int GetCoin(int enemyId) => _scaling.ScaleCoin(this[enemyId].Coin, BattleScaling.IsBoss(enemyId));

    /// <summary>Draws how many pieces the coins fall into.</summary>
    public int GetNumberOfCoinsDrop(int enemyId)
    {
        var range = this[enemyId].NumberOfCoinsDrop;
        return World.Current.Random.Range(range[0], range[1] + 1);
    }
}

public sealed class StaticEnemyRecord
{
    public int ID { get; init; }
    public string Name { get; init; }

    /// <summary>Added to the nearness, 0 to 6, by which the player's guns choose their target.</summary>
    public float Priority { get; init; }

    public WMGunType[] DamageWeakness { get; init; }
    public float Hp { get; init; }
    public float ContactDamage { get; init; }

    /// <summary>Added to the contact damage, in percent of the health of the vehicle that is hit.</summary>
    public float ContactDamageByHpPercent { get; init; }

    public int Point { get; init; }

    /// <summary>Chance in percent; 99 always drops.</summary>
    public float DropCoinRate { get; init; }

    /// <summary>Value of each piece.</summary>
    public int Coin { get; init; }

    /// <summary>The smallest and the largest number of pieces.</summary>
    [AtLeast(2)]
    public int[] NumberOfCoinsDrop { get; init; }

    public bool CanDropPowerUp { get; init; }

    /// <summary>Chance in percent.</summary>
    public float DropHealRate { get; init; }

    public float HealRate { get; init; }
}
