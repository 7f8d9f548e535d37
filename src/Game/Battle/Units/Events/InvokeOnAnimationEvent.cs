namespace Drellix.Game.Battle.Units;

/// <summary>Passes two moments of an animation on.</summary>
public sealed class InvokeOnAnimationEvent : Component
{
    [Setting] Calls _event1 = new();
    [Setting] Calls _event2 = new();

    public void TriggerFirstEvent() => _event1.Run();

    public void TriggerSecondEvent() => _event2.Run();
}
