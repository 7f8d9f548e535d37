namespace Drellix.Rascal.Orders.Events;

/// <summary>More than a minute passes.</summary>
sealed class Pass : AnEvent
{
    public override bool IsForAll => true;

    public override void Do(Household house, Device device) => house.Frames(1500);
}
