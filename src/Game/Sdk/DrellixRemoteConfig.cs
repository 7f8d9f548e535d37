namespace Drellix.Game.Sdk;

/// <summary>Values that may be changed for all players without a new build.</summary>
[Coming]
public sealed class DrellixRemoteConfig
{
    public float EnemyShootingSpeedRate = 1;
    public float PlayerHealthRate = 1;
    public int EnergyPerPlay = 5;
    public int AdsPackRemoteID;

    /// <summary>How the stick behaves for new players.</summary>
    public bool StaticJoystick;

    public float PlayerSpeedMultiplier = 1;

    /// <summary>Percent of its health with which a revived vehicle comes back.</summary>
    public int ReviveHPPercent = 100;

    public float GetEnemyGainDamageChangeRate() => 1.5f;

    public float GetPlayerSpeedMultiplier() => Math.Clamp(PlayerSpeedMultiplier, 0.75f, 1.25f);

    public int GetReviveHpPercent() => Math.Clamp(ReviveHPPercent, 50, 100);
}
