namespace Drellix.Rascal.Orders.Events;

/// <summary>Whoever looks for the server gets no answer in time, or does so again, while the session goes on.</summary>
sealed class HideServer : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 80];

    public override void Do(Household house, Device device) => device.Line!.Weather.IsUnseen ^= true;
}
