namespace Drellix.Game.Net.Flows;

/// <summary>
/// Asks the server whether this version may still play. A refusal is remembered: without the server the game then stays closed
/// until a check succeeds.
/// </summary>
public sealed class ValidateVersionFlow(World world, SignalBus signalBus, NetworkMessageManager network,
    ServerSettings server, GameSettings gameSettings, IScreenManager screenManager)
    : LoadingFlow(world, signalBus, network, server)
{
    readonly string _token = server.Token.Length > 0 ? server.Token : SimpleEncode.EncodedVer;

    protected override float Callout => LoadingProgress.CALLOUT_START_LOADING;

    protected override string WaitingText => "Connecting...";

    protected override void Proceed()
    {
        FireLoadingSignal(LoadingProgress.VALIDATING, "Validating version...");
        Network.SendMessageWithResponse<SCValidateVersion>(new CSValidateVersion(_token, ZDeviceInfo.GetDevicePlatform()),
            OnValidated, () => GoOnUnlessRefused("Start login with validated version..."));
    }

    protected override void ProceedOffline() => GoOnUnlessRefused("Start client login...");

    void OnValidated(SCValidateVersion reply)
    {
        // A server in trouble says neither yes nor no.
        if (reply is { Success: { } mayPlay, Code: < SCMessage.Code_ServerFail }) gameSettings.NeedUpdateVersion = !mayPlay;
        GoOnUnlessRefused("Start login with validated version...");
    }

    void GoOnUnlessRefused(string message)
    {
        if (gameSettings.NeedUpdateVersion) LaunchForceUpdate();
        else FireLoadingSignal(LoadingProgress.CALLOUT_START_LOGIN, message, StartStep.LogIn);
    }

    void LaunchForceUpdate()
    {
        SignalBus.Fire(new LoadingFailSignal { Message = "Version is not up to date!" });
        screenManager.OpenScreen<UIPopupForceUpdatePresenter>().Forget(this);
    }
}
