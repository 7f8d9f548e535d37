/*
 * Reads the player's balance of five resources whenever it is asked and names the first one below
 * zero; exactly zero passes.
 */
namespace Drellix.Rascal.Promises;

/// <summary>Nobody spends what he does not have.</summary>
sealed class NoDebts : APromise
{
    static readonly ResourceType[] _types = [ResourceType.Coin, ResourceType.Cash, ResourceType.Energy, ResourceType.SupplyTicket, ResourceType.FuelResource];

    public override string? Ask(Career career)
    {
        foreach (var type in _types)
            if (career.Device.Player.GetResourceWithType(type, 0) < 0) return $"less than nothing of {type}";
        return null;
    }
}
