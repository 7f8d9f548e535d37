namespace Drellix.Rascal.Orders.Events;

/// <summary>The server begins anew with all records, and has forgotten who talks to it.</summary>
sealed class Restart : AnEvent
{
    public override bool IsForAll => true;

    public override void Do(Household house, Device device)
    {
        house.Realm.ForgetSessions();
        house.DropLines();
    }
}
