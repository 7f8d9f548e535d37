using Drellix.Game.UI.Shared;

namespace Drellix.Game.DevTools.Panels;

/// <summary>Asks for ads without the screens that offer them.</summary>
public sealed class AdTesting : Component
{
    const string Where = "home";

    [Setting] Label _text;

    [Inject] readonly IAdvertisement _ads;

    public void ShowReward()
    {
        _text.Text = "Begin Reward";
        AdsManager.Instance.ShowRewardedAd(() => _text.Text = "Success Reward", () => _text.Text = "Failed Reward", 10, LevelDifficulty.Hard, Where);
    }

    public void ShowInter()
    {
        _text.Text = "Begin Inter";
        AdsManager.Instance.ShowInterstitialAd(() => _text.Text = "Success Inter", 1, LevelDifficulty.Normal, Where);
    }

    /// <summary>From now on there are no ads, or there are some again.</summary>
    public void SwitchAds()
    {
        if (_ads is not PanelAds panel) return;
        panel.IsReady = !panel.IsReady;
        _text.Text = panel.IsReady ? "Ads are ready" : "No ad is ready";
    }
}
