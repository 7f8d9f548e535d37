namespace Drellix.Game.UI.Shared;

/// <summary>The ads of a game without a network of ads: a short panel that is always there.</summary>
public sealed class PanelAds(Container project) : IAdvertisement
{
    public bool HasService => false;

    /// <summary>Off stands for a moment without ads, to try that out.</summary>
    public bool IsReady { get; set; } = true;

    public bool IsRewardedVideoReady => IsReady;

    public bool IsInterstitialReady => IsReady;

    public void LoadRewardedVideo()
    {
    }

    public void LoadInterstitial()
    {
    }

    public void ShowRewardedVideo(Action<bool> closed) =>
        project.Resolve<IScreenManager>().OpenScreen<AdPanelPresenter, AdModel>(new AdModel { closed = closed });

    public void ShowInterstitial(Action closed) => ShowRewardedVideo(_ => closed());
}
