/*
 * Kills the program through house.Lose, which excuses this device's purchases that no copy has
 * afterwards, but not gifts.
 */
namespace Drellix.Rascal.Orders.Events;

/// <summary>The program is gone at once.</summary>
sealed class Kill : AnEvent
{
    public override int[] PausesOn(Device device) => [1];

    public override bool IsSudden => true;

    public override void Do(Household house, Device device) => house.Lose(device.Kill, deed => deed.On == device && !deed.IsGift);
}
