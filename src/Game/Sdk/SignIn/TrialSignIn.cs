namespace Drellix.Game.Sdk.SignIn;

/// <summary>
/// Stands in for the services, to try linked accounts out with a game server of one's own: the environment names the account.
/// Without a name every login fails, as it does for a player who gives up.
/// </summary>
public sealed class TrialSignIn(SignalBus signalBus) : ISocialSignIn
{
    const string Setting = "DRELLIX_TRIAL_ACCOUNT";

    public void SignIn(AuthThirdPartyType platform)
    {
        string account = Environment.GetEnvironmentVariable(Setting)?.Trim() ?? "";
        signalBus.Fire(new SocialLoginSignal { Platform = platform, IDReturn = account, Succeed = account.Length > 0 });
    }

    public void GetProfile(AuthThirdPartyType platform, string id, Action<string, string> got)
    {
        if (platform == AuthThirdPartyType.Facebook) got("", id);
    }
}
