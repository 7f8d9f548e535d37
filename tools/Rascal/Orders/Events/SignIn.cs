namespace Drellix.Rascal.Orders.Events;

/// <summary>He starts the game on a device that has never had it, and links that to his account.</summary>
sealed class SignIn : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 1, 2, 4, 10, 40];

    public override bool IsPossible(Household house, Device device) => device != house.A && Household.IsUnused(device);

    public override void Do(Household house, Device device)
    {
        foreach (string file in Directory.GetFiles(device.Folder)) File.Delete(file);
        house.Start(device);
        house.Frames(Household.Calm);
        device.TakeInHand();
        Household.SignIn(device);
    }
}
