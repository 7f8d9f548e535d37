namespace Drellix.Game.Definitions.Buffs;

/// <summary>The powers picked up in battle.</summary>
[BlueprintReader("PowerUps"), KeysFromZero]
public sealed class PowerUpBlueprint : GenericBlueprintByRow<int, PowerUpRecord>
{
    float[] _rates = [];

    /// <summary>The weights of the powers in the choice of a drop, by id.</summary>
    public float[] GetRates() => _rates;

    public PowerUpRecord GetRecordByStatBuffType(BuffType buffType) => this.First(record => record.BonusStats.Type == buffType);

    protected override void OnRead() => _rates = [.. this.Select(record => record.Rate)];
}

public sealed class PowerUpRecord
{
    public int ID { get; init; }

    /// <summary>What the power raises for the squad, in percent.</summary>
    public (BuffType Type, float Value) BonusStats { get; init; }

    /// <summary>Added to the health modifier of the level's enemies.</summary>
    public (BuffType Type, float Value) EnemyBonus { get; init; }

    public float Rate { get; init; }
}
