namespace Drellix.Game.UI.Shop;

/// <summary>This copy of the game takes no money, and says so.</summary>
public sealed class ClosedStore : IStore
{
    /// <summary>Seconds: long enough to read it.</summary>
    const float Rise = 0.4f, Stay = 2;

    public bool IsOpen => false;

    public Task<bool> Buy(Offer offer)
    {
        ToastManager.Instance.ShowToast(ScriptLocalization.store_closed, ToastManager.Instance.MessageColor, Rise, Stay);
        return Task.FromResult(false);
    }
}
