/*
 * Adds one energy while a Meanwhile passage is open; it closes when the method ends.
 */
namespace Drellix.Rascal.Orders.Events;

/// <summary>Energy comes by itself.</summary>
sealed class Recover : AnEvent
{
    public override void Do(Household house, Device device)
    {
        using var passage = Meanwhile.Begin();
        device.Player.AddEnergy(1, Household.Where);
    }
}
