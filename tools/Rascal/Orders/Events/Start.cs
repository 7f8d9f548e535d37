/*
 * Starts a device that is off; the next event follows when all is quiet or after 30 frames.
 */
namespace Drellix.Rascal.Orders.Events;

/// <summary>The player starts the game.</summary>
sealed class Start : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 30];

    public override bool IsSudden => true;

    public override bool IsPossible(Household house, Device device) => !device.IsOn;

    public override void Do(Household house, Device device) => house.Start(device);
}
