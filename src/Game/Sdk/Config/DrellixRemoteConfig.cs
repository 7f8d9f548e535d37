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

    /// <inheritdoc cref="IsAvailableToShowAdPowerUp"/>
    public string LevelsShowAdPowerUp = "-1";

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

    /// <summary>The battle's picture leaves room for the stick below the squad.</summary>
    public bool JoystickLow = true;

    /// <summary>Keeps boxes with a bonus out of the battle.</summary>
    public bool HideAdInGame;

    /// <summary>The player is asked at the start whether the game may tell how he plays.</summary>
    public bool ShowConsent;

    // The service sets these too, but nothing in the game follows them.
    public float EnemyDamageRate = 1;
    public bool EnableTutorialGetGun = true;
    public bool EnableTakePrisonerImmediately = true;
    public bool AdsAfterGame = true;
    public bool HideVisionAndGainHeal;
    public bool HideVisionAndChange = true;

    public float GetEnemyGainDamageChangeRate() => 1.5f;

    public float GetPlayerSpeedMultiplier() => Math.Clamp(PlayerSpeedMultiplier, 0.75f, 1.25f);

    public int GetReviveOptions() => Math.Clamp(ReviveOptions, 0, 2);

    public int GetReviveHpPercent() => Math.Clamp(ReviveHPPercent, 50, 100);

    /// <summary>Levels in which an ad may bring a bonus: the first and the last one, such as "3,10". Anything else means none.</summary>
    public bool IsAvailableToShowAdPowerUp(int currentLevel)
    {
        int[] ends = [.. LevelsShowAdPowerUp.Split(',').Select(static end => int.TryParse(end, out int level) ? level : 0)];
        return ends is [>= 0 and var first, var last] && first < last && currentLevel >= first && currentLevel <= last;
    }
}
