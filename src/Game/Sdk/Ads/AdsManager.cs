namespace Drellix.Game.Sdk;

/// <summary>The one way to an ad. What it promised is given after it has closed, once, and saved at once.</summary>
public sealed class AdsManager : PersistentSingleton<AdsManager>
{
    /// <summary>Seconds that the start waits for the values of this player.</summary>
    const float LongestWait = 2;

    [Inject] readonly IAdvertisement _ads;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IClientLog _clientLog;
    [Inject] readonly LogAnalytic _analytic;
    [Inject] readonly ZomedaConfigs _configs;
    [Inject] readonly PlayConsent _consent;
    [Inject] readonly ILocalDataServices _store;

    /// <inheritdoc cref="IAdvertisement.HasService"/>
    public bool HasService => _ads.HasService;

    /// <summary>Ask before an ad is offered.</summary>
    public bool IsAdReady => _ads.IsRewardedVideoReady || _ads.IsInterstitialReady;

    /// <summary>
    /// Ends when the game may go on with the values of this player, and with his answer where they ask for it. Those that come
    /// later ask him at the next start.
    /// </summary>
    public IEnumerator<Wait> WaitShowConsent()
    {
        for (float waited = 0; waited < LongestWait && _configs.UpdateFromNet == ExecState.Processing; waited += World.Time.RealDelta)
            yield return Wait.NextFrame;
        if (_consent.IsAwaited) yield return Wait.For(_consent.Ask());
    }

    /// <summary>One of the two is called once the ad has closed; neither when none is ready.</summary>
    /// <param name="onReward">It was watched to its end.</param>
    /// <param name="onFail">It was closed before.</param>
    /// <param name="level">That is played, or the highest one that was won.</param>
    /// <param name="where">Names the place in the game, for the log.</param>
    public void ShowRewardedAd(Action? onReward, Action? onFail, int level, LevelDifficulty difficulty, string where)
    {
        _analytic.LogAdCall(LogAnalytic.Rewarded);
        if (_ads.IsRewardedVideoReady)
        {
            var close = Begin(LogAnalytic.Rewarded, onReward, onFail);
            Tell(LogAnalytic.Rewarded, AdType.Reward, level, difficulty, where);
            _ads.ShowRewardedVideo(close);
            return;
        }
        _ads.LoadRewardedVideo();
        ShowInterstitial(onReward, AdType.Reward, level, difficulty, where);
    }

    /// <summary>An ad that nobody has to watch to its end.</summary>
    /// <inheritdoc cref="ShowRewardedAd"/>
    public void ShowInterstitialAd(Action? onReward, int level, LevelDifficulty difficulty, string where) =>
        ShowInterstitial(onReward, AdType.Interstitial, level, difficulty, where);

    void ShowInterstitial(Action? onReward, AdType type, int level, LevelDifficulty difficulty, string where)
    {
        _analytic.LogAdCall(LogAnalytic.Interstitial);
        if (!_ads.IsInterstitialReady)
        {
            _ads.LoadInterstitial();
            return;
        }
        var close = Begin(LogAnalytic.Interstitial, onReward, null);
        Tell(LogAnalytic.Interstitial, type, level, difficulty, where);
        _ads.ShowInterstitial(() => close(true));
    }

    /// <summary>Gives what is to be called when the ad closes. A service may report that twice, but what was promised is given once.</summary>
    Action<bool> Begin(string kind, Action? onReward, Action? onFail)
    {
        bool isOver = false;
        // The program pauses for an ad of a service, which is no reason to pause the battle. The game's own panel lets it run on.
        if (_ads.HasService) _signalBus.Fire<AdsWatchSignal>();
        return isWatched =>
        {
            if (isOver) return;
            isOver = true;
            if (!isWatched)
            {
                onFail?.Invoke();
                return;
            }
            _analytic.LogAdComplete(kind);
            onReward?.Invoke();
            // Nobody gets back the time that it took.
            _store.StoreChanges();
        };
    }

    void Tell(string kind, AdType type, int level, LevelDifficulty difficulty, string where)
    {
        _clientLog.LogAd(type, level, where);
        _analytic.LogAdShow(kind, level, difficulty, where);
    }
}
