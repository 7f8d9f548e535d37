namespace Drellix.Rascal.Orders.Events;

/// <summary>He pays for a drone. Of those each device numbers its own, so both have the same.</summary>
sealed class Buy : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 3];

    public override bool IsPossible(Household house, Device device) => Household.IsFree(device);

    public override void Do(Household house, Device device)
    {
        Household.Touch(device);
        device.Player.MinusCoin(Household.Price, Household.Where);
        device.Player.AddDroneToInventory(0, 0, Household.Where);
    }
}
