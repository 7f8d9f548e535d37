namespace Drellix.Game.Sdk;

/// <summary>
/// What the player lets the game tell about how he plays. Where the makers' service wants him asked, all of it waits on this
/// machine for his answer: a Yes sends it, a No throws it away.
/// </summary>
public sealed class PlayConsent(World world, GameSettings options, IScreenManager screens, SdkSettings settings, ZData data)
{
    public bool IsAwaited => options is { SharesPlay: true, HasChosenSharing: false } && DrellixConfig.RemoteConfig.ShowConsent;

    /// <summary>What there is to tell may leave now.</summary>
    public bool IsGiven => options.SharesPlay && !IsAwaited && !IsUnclear;

    /// <summary>The service has not said yet whether it wants the player asked.</summary>
    bool IsUnclear => !options.HasChosenSharing && settings.Config is not null && !data.HasKey(ZomedaConfigs.StoreKey);

    /// <summary>Ends with the player's answer.</summary>
    public async Task Ask()
    {
        var answer = new TaskCompletionSource<bool>(TaskCreationOptions.RunContinuationsAsynchronously);
        await screens.OpenScreen<PlayConsentPresenter, ConfirmWindowBaseModel>(new() { title = world.Texts["share_ask"], callback = answer.SetResult });
        options.ChooseSharing(await answer.Task);
    }
}
