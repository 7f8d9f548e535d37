namespace Drellix.Game.Battle.Units;

/// <summary>Passes the moments of an animation on, each by its number.</summary>
public sealed class EventInvokeOnAnimationEvent : Component
{
    [Setting] Calls[] _events = [];

    /// <param name="index">Counted from 0; nothing happens where there is none.</param>
    public void TriggerEvent(int index)
    {
        if (index >= 0 && index < _events.Length) _events[index].Run();
    }
}
