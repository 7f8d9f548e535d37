namespace Drellix.Engine.Input;

/// <summary>
/// Components that want the events of a pointer implement these. Of the touched node and those above it only the nearest
/// one that has the interface is called.
/// </summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Also called when a drag takes the pointer away.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Down and up on the same control, without a drag between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IPointerDrag
{
    /// <summary>A finger went down that may become a drag.</summary>
    void OnDragPossible(PointerEvent pointer)
    {
    }

    /// <summary>Return false to leave the drag to the next one above.</summary>
    bool OnDragBegin(PointerEvent pointer) => true;

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer)
    {
    }
}

/// <summary>The wheel turned over it; positive is away from the player.</summary>
public interface IWheel
{
    /// <summary>Return false to leave it to the next one above.</summary>
    bool OnWheel(Vector2 turn, PointerEvent pointer);
}

/// <summary>Takes typed letters while it has the focus.</summary>
public interface ITyping
{
    void OnTyped(char letter);

    void OnKey(Key key);

    void OnFocusChanged(bool hasFocus);
}
