namespace Drellix.Game.Definitions.WeaponMods;

/// <summary>Ways of firing. The class gives the numbers their meaning.</summary>
[BlueprintReader("WMShootStrategy")]
public sealed class WMShootStrategyBlueprint : GenericBlueprintByRow<int, WMShootStrategyRecord>;

public sealed class WMShootStrategyRecord
{
    public int ID { get; init; }
    public WMEffectType EffectType { get; init; }

    [RowOf<WMShootStrategyRunConditionBlueprint>]
    public int RunConditionID { get; init; }

    public int Priority { get; init; }

    /// <summary>Template that the strategy makes first; empty for none.</summary>
    [Template]
    public string PresetPath { get; init; }

    /// <summary>Class that aims; empty for none.</summary>
    [Script<IAiming>(Optional = true)]
    public string AimingScript { get; init; }

    /// <summary>Layers whose colliders block the line of fire.</summary>
    public int[] ObstacleLayer { get; init; }

    /// <summary>Tag of obstacles that do not block it; empty for none.</summary>
    public string ExceptionTag { get; init; }

    /// <summary>Class of the strategy for each bullet type; the first serves those without one.</summary>
    [AtLeast(1)]
    [Script<AWMShootStrategy>]
    public string[] ShootScripts { get; init; }

    [Script<IPlayerBulletSpawner>]
    public string BulletSpawnerScript { get; init; }

    /// <summary>Template of the bullet.</summary>
    [Template]
    public string BulletPath { get; init; }

    public float[] FloatArr { get; init; }
}
