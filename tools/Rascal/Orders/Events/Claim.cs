namespace Drellix.Rascal.Orders.Events;

/// <summary>A mail has come, and he takes what came with it.</summary>
sealed class Claim : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, .. Enumerable.Range(1, 10)];

    public override bool IsPossible(Household house, Device device) => Household.IsFree(device);

    public override void Do(Household house, Device device)
    {
        house.SendMail(house.Note(device, isGift: true));
        Household.Claim(device);
    }
}
