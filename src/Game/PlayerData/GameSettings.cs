namespace Drellix.Game.PlayerData;

/// <summary>The player's options, saved on their own.</summary>
public sealed class GameSettings
{
    public float MusicVolume { get; set; } = 0.75f;

    public float SfxVolume { get; set; } = 1;

    public bool VibrationAlive { get; set; } = true;

    public bool ShowTextDamage { get; set; } = true;

    /// <summary>The stick stays where it is, instead of coming to the thumb.</summary>
    public bool StaticJoystick { get; set; }

    public bool AutoHideJoystick { get; set; } = true;

    public bool IsLeftSkillPosition { get; set; }

    /// <summary>The desktop may call the player back while the game is minimised.</summary>
    public bool AllowsNotices { get; set; }

    /// <summary>The makers may hear how the player plays, where the game knows their address.</summary>
    public bool SharesPlay { get; set; } = true;

    /// <summary>The player has said himself whether the makers may hear how he plays.</summary>
    public bool HasChosenSharing { get; set; }

    public bool NeedUpdateVersion { get; set; }

    /// <summary>Level at which the rating window was last offered, -1 for never.</summary>
    public int RateCampaignLevel { get; set; } = -1;

    public bool IsRated { get; set; }

    public IAPSettings IAPSettings { get; set; } = new();

    /// <summary>Takes over all that was saved.</summary>
    public void Init(GameSettings settings)
    {
        foreach (var option in typeof(GameSettings).GetProperties()) option.SetValue(this, option.GetValue(settings));
        IAPSettings ??= new();
    }

    public void ChooseSharing(bool shares) => (SharesPlay, HasChosenSharing) = (shares, true);

    public void ToggleHideIAP(bool enable, long timestamp) => (IAPSettings.TempHideRecommendIAP, IAPSettings.HideTimestamp) = (enable, timestamp);

    /// <summary>Not before the third level, never after a boss of the first chapter, and not within five levels of the last offer.</summary>
    public bool IsAvailableToShowRate(int level) => level switch
    {
        < 0 => !IsRated,
        < 3 or 4 or 9 => false,
        _ => RateCampaignLevel < 0 || (level - RateCampaignLevel >= 5 && !IsRated),
    };

    public void SetLevelCampaignShowRate(int level) => RateCampaignLevel = level;

    public void RateGame() => IsRated = true;
}

public sealed class IAPSettings
{
    public long HideTimestamp { get; set; }

    /// <summary>Recommended offers stay hidden for the rest of the day.</summary>
    public bool TempHideRecommendIAP { get; set; }
}
