namespace Drellix.Game.UI.Shop;

/// <summary>Takes real money. What was paid for is granted by <see cref="IAPManager"/>, never by the store.</summary>
public interface IStore
{
    /// <summary>True once the offer is paid.</summary>
    Task<bool> Buy(Offer offer);
}
