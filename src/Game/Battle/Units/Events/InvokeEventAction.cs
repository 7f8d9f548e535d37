namespace Drellix.Game.Battle.Units;

/// <summary>Does what its template says.</summary>
public sealed class InvokeEventAction : AInstantAction
{
    [Setting] Calls _event = new();

    protected override void Do() => _event.Run();
}
