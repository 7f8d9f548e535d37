namespace Drellix.Rascal.Orders.Events;

/// <summary>The line is dead, and nobody has noticed yet.</summary>
sealed class HangLine : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 1];

    public override bool IsPossible(Household house, Device device) => device.IsOn && device.Line!.Weather is { IsDown: false, IsHung: false };

    public override void Do(Household house, Device device) => device.Line!.Weather.IsHung = true;
}
