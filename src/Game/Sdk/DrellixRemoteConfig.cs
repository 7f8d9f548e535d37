namespace Drellix.Game.Sdk;

/// <summary>Values that may be changed for all players without a new build.</summary>
[Coming]
public sealed class DrellixRemoteConfig
{
    public float EnemyShootingSpeedRate = 1;
    public float PlayerHealthRate = 1;
    public int EnergyPerPlay = 5;
    public int AdsPackRemoteID;

    /// <summary>Keeps boxes with a bonus out of the battle.</summary>
    public bool HideAdInGame;

    /// <summary>Campaign level from which coins can be trebled at the end of a battle; below 0 always.</summary>
    public int ShowAdsXUntilLevel = -1;

    /// <summary>How the squad can come back: 0 both ways, 1 for cash only, 2 for an ad only.</summary>
    public int ReviveOptions;

    /// <summary>Level of the gun that is given before the player has learnt to mount one.</summary>
    public int TutorialLevelEquipWeapon;

    /// <summary>The first battle leads home, else to the first level.</summary>
    public bool TutorialForceOutHome = true;

    /// <summary>How the stick behaves for new players.</summary>
    public bool StaticJoystick;

    public float PlayerSpeedMultiplier = 1;

    /// <summary>Percent of its health with which a revived vehicle comes back.</summary>
    public int ReviveHPPercent = 100;

    public float GetEnemyGainDamageChangeRate() => 1.5f;

    public float GetPlayerSpeedMultiplier() => Math.Clamp(PlayerSpeedMultiplier, 0.75f, 1.25f);

    public int GetReviveOptions() => Math.Clamp(ReviveOptions, 0, 2);

    public int GetReviveHpPercent() => Math.Clamp(ReviveHPPercent, 50, 100);
}
