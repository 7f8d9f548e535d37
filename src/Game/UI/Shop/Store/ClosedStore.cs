namespace Drellix.Game.UI.Shop;

/// <summary>This copy of the game takes no money, and says so.</summary>
public sealed class ClosedStore : IStore
{
    public Task<bool> Buy(Offer offer)
    {
        ToastManager.Say(ScriptLocalization.store_closed);
        return Task.FromResult(false);
    }
}
