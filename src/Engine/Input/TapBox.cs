namespace Drellix.Engine.Input;

/// <summary>
/// Lets the player tap a thing of the 3D world where no node of the canvas covers it. The pointer events then go to this
/// object and those above it.
/// </summary>
public sealed class TapBox : Component, IPointerClick
{
    [Setting("Size in world units, along the object's own axes.")] public Vector3 Size { get; set; } = Vector3.One;

    [Setting("Middle, in the object's own space.")] public Vector3 Middle { get; set; }

    [Setting("What a tap does.")] public Calls OnClick { get; private set; } = new();

    public void OnPointerClick(PointerEvent pointer) => OnClick.Run();

    protected internal override void OnEnabled() => World.Input.TapBoxes.Add(this);

    protected internal override void OnDisabled() => World.Input.TapBoxes.Remove(this);

    /// <summary>The nearest one below a screen point.</summary>
    internal static TapBox? Find(World world, Vector2 screen)
    {
        TapBox? best = null;
        if (world.Input.TapBoxes.Count == 0 || world.Scenery.Cameras.Main is not { } camera) return null;
        var (from, along) = camera.ScreenRay(screen);
        float nearest = float.PositiveInfinity;
        foreach (var box in world.Input.TapBoxes)
            if (box.Meet(from, along) is { } distance && distance < nearest) (best, nearest) = (box, distance);
        return best;
    }

    /// <summary>How far along a line of sight the box begins, if the line meets it.</summary>
    float? Meet(Vector3 from, Vector3 along)
    {
        var transform = Transform;
        Vector3 start = transform.ToLocal(from) - Middle, way = transform.ToLocal(from + along) - Middle - start;
        float enter = 0, leave = float.PositiveInfinity;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = Size[axis] / 2;
            if (MathF.Abs(way[axis]) < 1e-9f)
            {
                if (MathF.Abs(start[axis]) > half) return null;
                continue;
            }
            float a = (-half - start[axis]) / way[axis], b = (half - start[axis]) / way[axis];
            (enter, leave) = (MathF.Max(enter, MathF.Min(a, b)), MathF.Min(leave, MathF.Max(a, b)));
        }
        return enter <= leave ? enter : null;
    }
}
