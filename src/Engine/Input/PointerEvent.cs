namespace Drellix.Engine.Input;

/// <summary>What a finger or the mouse does. The same object is filled again for each call: copy what you need.</summary>
public sealed class PointerEvent
{
    /// <summary>0 for the mouse or the first finger.</summary>
    public int Id { get; internal init; }

    /// <summary>In canvas units from the lower left corner of the screen, y up.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The same point on the canvas, whose origin is the centre of the screen.</summary>
    public Vector2 OnCanvas => UITree.FromScreen(Position);

    /// <summary>Since the last call.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where it went down.</summary>
    public Vector2 Start { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The node that was touched first; null where there is none.</summary>
    public SceneObject? Target { get; internal set; }
}
