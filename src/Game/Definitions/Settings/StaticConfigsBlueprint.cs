namespace Drellix.Game.Definitions.Settings;

/// <summary>Single values of the economy and of battles.</summary>
[BlueprintReader("StaticConfigs")]
public sealed class StaticConfigsBlueprint(MissionBlueprint missions) : GenericBlueprintByColumn
{
    const string EvolutionMission = "evo";

    [Spare] public float PlayerSpeed { get; init; }

    /// <summary>Range in which stacking guns and drones look for enemies.</summary>
    public float PlayerShootingRange { get; init; }

    public float DroneShootingRange { get; init; }

    /// <summary>Cost of one new roll of option stats.</summary>
    public ResourceRecord OptionChangeCost { get; init; }

    /// <summary>Costs of keeping options in a roll, by how many are kept.</summary>
    public ResourceRecord[] OptionLockCost { get; init; } = [];

    [RowOf<QuestBlueprint>]
    public int[] EasyModeQuests { get; init; } = [];

    [RowOf<QuestBlueprint>]
    public int[] NormalModeQuests { get; init; } = [];

    [RowOf<QuestBlueprint>]
    public int[] HardModeQuests { get; init; } = [];

    public int TimeGainEnergyInSeconds { get; init; }
    public int EnergyCapacity { get; init; }
    public int EnergyPerPlay { get; init; }
    public ResourceRecord TuningResetShardPerReset { get; init; }
    [Spare] public int PowerUpSpawnReacher { get; init; }
    [Spare] public float PowerUpTheC { get; init; }
    [Spare] public int PowerUpTriggerThreshold { get; init; }
    [Spare] public float[] PowerUpTriggerRates { get; init; } = [];
    public float[] PowerUpEvoMissionRates { get; init; } = [];

    /// <summary>Speed of a drone that circles the player.</summary>
    public float DroneNormalSpeed { get; init; }

    /// <summary>Speed of a drone that flies to its target.</summary>
    public float DroneChasingSpeed { get; init; }

    /// <summary>Cash for a revive, by how many there were in the battle.</summary>
    public int[] ReviveCost { get; init; } = [];

    public int[] GetQuestsFromMode(LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Hard => HardModeQuests,
        LevelDifficulty.Normal => NormalModeQuests,
        _ => EasyModeQuests,
    };

    /// <summary>The energy that a campaign battle costs.</summary>
    public int GetEnergyPerPlay() => DrellixConfig.RemoteConfig.EnergyPerPlay is >= 5 and <= 15 and var energy ? energy : EnergyPerPlay;

    public int GetEnergyCapacity() => EnergyCapacity;

    /// <summary>The weights of powers in evolution missions; the given ones in all others.</summary>
    public float[] GetPowerUpMissionRates(int missionID, float[] defaultRates) =>
        missions.TryGetValue(missionID, out var mission) && mission.Name.Contains(EvolutionMission, StringComparison.Ordinal)
            ? PowerUpEvoMissionRates
            : defaultRates;
}
