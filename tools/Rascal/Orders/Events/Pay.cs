namespace Drellix.Rascal.Orders.Events;

/// <summary>The player pays for something of which there is only one.</summary>
sealed class Pay : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 1, 3];

    public override bool IsPossible(Household house, Device device) => Household.IsFree(device);

    public override void Do(Household house, Device device)
    {
        int mark = house.Note(device);
        device.Player.MinusCoin(Household.Price, Household.Where);
        // All of a kind reach the server together. So a change of one device that comes too late leaves those of the other one, and is seen.
        if (device == house.A) device.Player.AddMetalAlloy(1, mark, Household.Where);
        else device.Player.AddWeaponShard(1, mark, Household.Where);
    }
}
