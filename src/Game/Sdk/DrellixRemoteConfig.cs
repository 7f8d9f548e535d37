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

    public float GetEnemyGainDamageChangeRate() => 1.5f;
}
