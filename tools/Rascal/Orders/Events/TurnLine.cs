/*
 * Flips IsDown, so a second turn undoes the first; a device that is off can have it too, but only
 * with the quiet pause.
 */
namespace Drellix.Rascal.Orders.Events;

/// <summary>The line goes, or comes back.</summary>
sealed class TurnLine : AnEvent
{
    public override int[] PausesOn(Device device) => device.IsOn ? [Quiet, 1] : [Quiet];

    public override bool IsPossible(Household house, Device device) => true;

    public override void Do(Household house, Device device) => device.Line!.Weather.IsDown ^= true;
}
