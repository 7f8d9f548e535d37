namespace Drellix.Rascal.Orders.Events;

/// <summary>Asked with which copy he goes on, he takes the one of the server.</summary>
sealed class ChooseServer : AnEvent
{
    public override bool IsPossible(Household house, Device device) => Household.IsAsked(device);

    public override void Do(Household house, Device device) => house.Choose(device, isServer: true);
}
