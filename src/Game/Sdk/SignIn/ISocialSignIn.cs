namespace Drellix.Game.Sdk.SignIn;

/// <summary>Signs the player in with an account elsewhere.</summary>
public interface ISocialSignIn
{
    /// <summary>False where no such service is set up; then nobody is offered to sign in with it.</summary>
    bool CanSignIn(AuthThirdPartyType platform);

    /// <summary>Ends with a <see cref="SocialLoginSignal"/>, also when the player gives up.</summary>
    void SignIn(AuthThirdPartyType platform);

    /// <summary>Asks for what the account shows of its owner.</summary>
    /// <param name="got">Gets the address of a picture and a name, each empty when there is none; not called where nobody tells.</param>
    void GetProfile(AuthThirdPartyType platform, string id, Action<string, string> got);
}
