namespace Drellix.Game.Definitions.Settings;

/// <summary>Numbers of the powers picked up in battle.</summary>
[BlueprintReader("PlayerPowerUpStaticConfigs")]
public sealed class PlayerPowerUpStaticConfigsBlueprint : GenericBlueprintByColumn
{
    /// <summary>Percent of the health, like all heals here.</summary>
    public int NormalRepairKitHeal { get; init; }

    public int UpgradedRepairKitHeal { get; init; }
    public int LightningNormalMaxTarget { get; init; }
    public int LightningUpgradeMaxTarget { get; init; }
    public int NormalShieldCount { get; init; }
    public int UpgradedShieldCount { get; init; }

    /// <summary>Seconds.</summary>
    public float ForceShieldUpgradeTime { get; init; }

    [Spare] public float ForceShieldExplodeDamage { get; init; }
    public float ForceShieldHealing { get; init; }

    /// <summary>Percent.</summary>
    public int FrenzyIncreaseFireRate { get; init; }

    /// <summary>Percent of the squad's damage a second.</summary>
    public int ArtilleryBombDamageByDPS { get; init; }
}
