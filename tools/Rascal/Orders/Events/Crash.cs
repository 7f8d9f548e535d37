namespace Drellix.Rascal.Orders.Events;

/// <summary>The server ends in the middle of its work, and has lost what it had not written down.</summary>
sealed class Crash : AnEvent
{
    public override int[] PausesOn(Device device) => [Quiet, 1];

    public override bool IsForAll => true;

    public override bool IsSudden => true;

    public override void Do(Household house, Device device) => house.Lose(() =>
    {
        house.Realm.Crash();
        house.DropLines();
    }, static _ => true);
}
