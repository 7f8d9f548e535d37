namespace Drellix.Rascal.Orders.Events;

/// <summary>A night passes, and the next day brings new tasks.</summary>
sealed class Sleep : AnEvent
{
    public override bool IsForAll => true;

    public override void Do(Household house, Device device)
    {
        house.Clock.Pass(TimeSpan.FromDays(1));
        house.Frames(300);
    }
}
