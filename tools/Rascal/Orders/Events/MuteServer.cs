namespace Drellix.Rascal.Orders.Events;

/// <summary>The server hears this device and says nothing, or speaks again.</summary>
sealed class MuteServer : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 1];

    public override bool IsPossible(Household house, Device device) => device.IsOn && (device.Line!.Weather.IsMute || !device.Line.Weather.IsDown);

    public override void Do(Household house, Device device) => device.Line!.Weather.IsMute ^= true;
}
