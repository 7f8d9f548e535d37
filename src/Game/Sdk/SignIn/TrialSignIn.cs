namespace Drellix.Game.Sdk.SignIn;

/// <summary>
/// Stands in for the services, to try linked accounts out with a game server of one's own: the environment names the account.
/// Without a name there is no service.
/// </summary>
public sealed class TrialSignIn(SignalBus signalBus) : ISocialSignIn
{
    const string Setting = "DRELLIX_TRIAL_ACCOUNT";

    static string Account => Environment.GetEnvironmentVariable(Setting)?.Trim() ?? "";

    public bool CanSignIn(AuthThirdPartyType platform) => Account.Length > 0;

    public void SignIn(AuthThirdPartyType platform) =>
        signalBus.Fire(new SocialLoginSignal { Platform = platform, IDReturn = Account, Succeed = Account.Length > 0 });

    public void GetProfile(AuthThirdPartyType platform, string id, Action<string, string> got)
    {
        if (platform == AuthThirdPartyType.Facebook) got("", id);
    }
}
