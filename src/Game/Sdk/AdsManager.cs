namespace Drellix.Game.Sdk;

/// <summary>Shows ads. There is no ads service yet, so nobody has to wait for one.</summary>
[Coming]
public sealed class AdsManager : PersistentSingleton<AdsManager>
{
    /// <summary>False when this build has no ads at all.</summary>
    public bool HasService => false;

    public bool IsAdReady => false;

    /// <summary>Ends when the game may go on, and the player was asked for consent if that is needed.</summary>
    public IEnumerator<Wait> WaitShowConsent()
    {
        yield break;
    }
}
