namespace Drellix.Game.Sdk;

/// <summary>Shows ads. This build has no ads service: a short panel takes the place of one, so nothing has to be loaded.</summary>
[Coming]
public sealed class AdsManager : PersistentSingleton<AdsManager>
{
    [Inject] readonly IScreenManager _screenManager;

    /// <summary>False when nobody has to wait until ads are loaded.</summary>
    public bool HasService => false;

    /// <summary>Ask before an ad is offered.</summary>
    public bool IsAdReady { get; set; } = true;

    /// <summary>Ends when the game may go on, and the player was asked for consent if that is needed.</summary>
    public IEnumerator<Wait> WaitShowConsent()
    {
        yield break;
    }

    /// <summary>One of the two is called once the ad has closed; neither when none is ready.</summary>
    /// <param name="onReward">It was watched to its end.</param>
    /// <param name="onFail">It was closed before.</param>
    /// <param name="level">That is played, or the highest one that was won.</param>
    /// <param name="where">Names the place in the game, for the log.</param>
    public void ShowRewardedAd(Action? onReward, Action? onFail, int level, LevelDifficulty difficulty, string where)
    {
        Log.Info($"Ad {where}: level {level}, {difficulty}{(IsAdReady ? "" : ", none ready")}");
        if (IsAdReady) _screenManager.OpenScreen<AdPanelPresenter, AdModel>(new AdModel { closed = isWatched => (isWatched ? onReward : onFail)?.Invoke() });
    }
}
