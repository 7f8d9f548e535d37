namespace Drellix.Game.Sdk.SignIn;

/// <summary>The answer to a login with an account elsewhere.</summary>
public sealed class SocialLoginSignal
{
    /// <summary>Id of the account there.</summary>
    public string IDReturn = "";
    public AuthThirdPartyType Platform;
    public bool Succeed;
}
