namespace Drellix.Game.Definitions.Settings;

/// <summary>Numbers of the vehicles' skills. Times are in seconds.</summary>
[BlueprintReader("PlayerSkillStaticConfigs")]
public sealed class PlayerSkillStaticConfigsBlueprint : GenericBlueprintByColumn
{
    public float LaceratorDroneWaitTime { get; init; }
    public float LaceratorDroneMoveTime1 { get; init; }
    [Spare] public float LaceratorDroneMoveTime2 { get; init; }
    public float LaceratorDroneLargeRange { get; init; }
    [Spare] public float LaceratorDroneLargeRangeTime { get; init; }
    public float JeepTimeBetweenFiring { get; init; }
    public float JeepInitTime { get; init; }

    /// <summary>The range squared.</summary>
    public float JeepDetectSqrRange { get; init; }

    public float RogueTimeDroneExist { get; init; }
    public int RogueDroneInitQuantity { get; init; }
    public float MirageTimeDissolve { get; init; }
    public float MirageTimePrepare { get; init; }
    public float MirageTimeEnable { get; init; }
    public float MirageCheckTime { get; init; }
    public float PathfinderStopTime { get; init; }

    /// <summary>Time between the locked-on shots.</summary>
    public float PathfinderRangeTimeToShot { get; init; }

    public int PathfinderNOfEnemies { get; init; }
    public float PaladinAbilityTime { get; init; }

    /// <summary>Percent.</summary>
    public float HarvesterStealHp { get; init; }

    public float HarvesterReduceDefPercent { get; init; }

    /// <summary>The part of the health, 0 to 1, below which the blood curse grows.</summary>
    public float HarvesterBloodCurseHpThreshold { get; init; }

    public float HarvesterBloodCurseActiveMultiple { get; init; }
    public int ApparitionMaxCountShield { get; init; }
    public int ApparitionAddShield { get; init; }
    public float MaelstromAbilityTime { get; init; }
    public float MaelstromProcCD { get; init; }
    public float MaealstromRate { get; init; }
    [Spare] public float NemesisAbilityTime { get; init; }
    [Spare] public float NemesisSpawnDistance { get; init; }
    [Spare] public float NemesisVirtualHealth { get; init; }
    [Spare] public float NemesisDurationVHealth { get; init; }
    public int RiftGateAtStart { get; init; }
    public float RiftGateRangeSpawn { get; init; }
    public float RiftGateRotateSpeed { get; init; }
    public int LaceratorDroneAtStart { get; init; }
    public float LaceratorRangeSpawn { get; init; }
    public float LaceratorRotateSpeed { get; init; }
}
