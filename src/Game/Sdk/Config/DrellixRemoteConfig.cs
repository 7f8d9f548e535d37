namespace Drellix.Game.Sdk;

/// <summary>The game's own values of this kind. Read them when they are needed and keep no copy.</summary>
public sealed class DrellixRemoteConfig : ZomedaConfig
{
    public float EnemyShootingSpeedRate = 1;
    public float PlayerHealthRate = 1;

    /// <summary>The first battle leads home, else to the first level.</summary>
    public bool TutorialForceOutHome = true;

    /// <summary>Level of the gun that is given before the player has learnt to mount one.</summary>
    public int TutorialLevelEquipWeapon;
    public int EnergyPerPlay = 5;

    /// <summary>Campaign level from which coins can be trebled at the end of a battle; below 0 always.</summary>
    public int ShowAdsXUntilLevel = -1;
    public float PlayerSpeedMultiplier = 1;
    public int AdsPackRemoteID;

    /// <summary>How the stick behaves for new players.</summary>
    public bool StaticJoystick;

    /// <summary>How the squad can come back: 0 both ways, 1 for cash only, 2 for an ad only.</summary>
    public int ReviveOptions;

    /// <summary>Percent of its health with which a revived vehicle comes back.</summary>
    public int ReviveHPPercent = 100;

    /// <summary>Keeps boxes with a bonus out of the battle.</summary>
    public bool HideAdInGame;

    public float GetEnemyGainDamageChangeRate() => 1.5f;

    public float GetPlayerSpeedMultiplier() => Math.Clamp(PlayerSpeedMultiplier, 0.75f, 1.25f);

    public int GetReviveOptions() => Math.Clamp(ReviveOptions, 0, 2);

    public int GetReviveHpPercent() => Math.Clamp(ReviveHPPercent, 50, 100);
}
