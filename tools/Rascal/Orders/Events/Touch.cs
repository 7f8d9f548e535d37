namespace Drellix.Rascal.Orders.Events;

/// <summary>He only touches the device. One that was left alone then looks for its server.</summary>
sealed class Touch : AnEvent
{
    public override bool IsPossible(Household house, Device device) => Household.IsFree(device);

    public override void Do(Household house, Device device) => Household.Touch(device);
}
