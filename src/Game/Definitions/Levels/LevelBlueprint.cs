namespace Drellix.Game.Definitions.Levels;

/// <summary>The campaign levels.</summary>
[BlueprintReader("Level"), KeysFromZero]
public sealed class LevelBlueprint : GenericBlueprintByRow<int, LevelRecord>
{
    /// <summary>The last level of the campaign; the first one is 0.</summary>
    public const int LastLevel = 149;

    /// <summary>The rewards for winning a level.</summary>
    public ResourceRecord[] GetItemRecords(int level, LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Hard => this[level].HardMode,
        LevelDifficulty.Normal => this[level].NormalMode,
        _ => this[level].EasyMode,
    };
}

public sealed class LevelRecord
{
    public int ID { get; init; }

    /// <summary>Rewards for winning at this difficulty.</summary>
    public ResourceRecord[] EasyMode { get; init; }

    public ResourceRecord[] NormalMode { get; init; }
    public ResourceRecord[] HardMode { get; init; }

    /// <summary>Multiplies the health of the enemies; below 1 it counts as 1, like the rates that follow.</summary>
    public float HealthRate { get; init; }

    public float DamageRate { get; init; }
    public float CoinRate { get; init; }

    /// <summary>The squad power that the level asks for.</summary>
    public float PowEasy { get; init; }

    public float PowNormal { get; init; }
    public float PowHard { get; init; }
}
