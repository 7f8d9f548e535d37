namespace Drellix.Game.UI.Shop;

/// <summary>Takes real money. What was paid for is granted by <see cref="IAPManager"/>, never by the store.</summary>
public interface IStore
{
    /// <summary>It sells something. Where it does not, nobody recommends offers.</summary>
    bool IsOpen { get; }

    /// <summary>True once the offer is paid.</summary>
    Task<bool> Buy(Offer offer);
}
