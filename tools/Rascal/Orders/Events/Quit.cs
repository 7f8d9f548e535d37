namespace Drellix.Rascal.Orders.Events;

/// <summary>He quits, and may go on with the other device at once.</summary>
sealed class Quit : AnEvent
{
    public override int[] PausesOn(Device device) => [1];

    public override bool IsSudden => true;

    public override void Do(Household house, Device device) => house.Quit(device);
}
