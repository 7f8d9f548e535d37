namespace Drellix.Game.Sdk;

/// <summary>Brings the ads. A network of ads gets in here.</summary>
public interface IAdvertisement
{
    /// <summary>False when nobody has to wait until ads are loaded.</summary>
    bool HasService { get; }

    /// <summary>One that is watched for a reward.</summary>
    bool IsRewardedVideoReady { get; }

    /// <summary>One that may take its place.</summary>
    bool IsInterstitialReady { get; }

    void LoadRewardedVideo();

    void LoadInterstitial();

    /// <param name="closed">Gets whether the ad was watched to its end.</param>
    void ShowRewardedVideo(Action<bool> closed);

    void ShowInterstitial(Action closed);
}
