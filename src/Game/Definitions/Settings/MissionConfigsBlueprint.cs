namespace Drellix.Game.Definitions.Settings;

/// <summary>Numbers of the resource missions. Times are in seconds.</summary>
[BlueprintReader("MissionConfigs")]
public sealed class MissionConfigsBlueprint(GameClientTracker tracker) : GenericBlueprintByColumn
{
    public float DelayTurretShoot { get; init; }
    public float DefenseTowerHealth { get; init; }

    /// <summary>Multiplies the health of the tower in the first mission level; the next two serve the second and all others.</summary>
    public float TowerLevel1HealthRate { get; init; }

    public float TowerLevel2HealthRate { get; init; }
    public float TowerLevel3HealthRate { get; init; }
    public float ActiveSAMTime { get; init; }

    /// <summary>The health of the defended factory in the mission level being played.</summary>
    public float GetDefenseTowerHealth()
    {
        float rate = tracker.CurrentLevelMission switch
        {
            0 => TowerLevel1HealthRate,
            1 => TowerLevel2HealthRate,
            _ => TowerLevel3HealthRate,
        };
        return MathF.Round(DefenseTowerHealth * rate, MidpointRounding.ToEven);
    }
}
