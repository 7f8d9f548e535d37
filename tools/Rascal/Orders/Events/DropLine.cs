namespace Drellix.Rascal.Orders.Events;

/// <summary>The connection ends without a word, and a new one comes about.</summary>
sealed class DropLine : AnEvent
{
    public override bool IsPossible(Household house, Device device) => device.IsOn && device.Line!.Weather is { IsDown: false, IsMute: false };

    public override void Do(Household house, Device device) => device.Line!.Drop();
}
