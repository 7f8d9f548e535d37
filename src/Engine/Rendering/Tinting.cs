namespace Drellix.Engine.Rendering;

/// <summary>Dyes an object and makes it see-through, whether it is a node on the canvas or a look in the world.</summary>
public static class Tinting
{
    public static Colour Get(Transform at)
    {
        if (at is UIRect rect) return (rect.Widget?.Look.Colour.Top ?? Colour.White).WithAlpha(rect.Alpha);
        return at.Object.Get<Visual>()?.Material.Colour ?? Colour.White;
    }

    public static void Set(Transform at, Colour tint)
    {
        if (at is UIRect rect)
        {
            rect.Alpha = tint.A;
            // A colour of its own takes the tones from an icon, so it is only given when it changes.
            if (rect.Widget is { } widget && tint.WithAlpha(1) != widget.Look.Colour.Top.WithAlpha(1)) widget.Colour = tint.WithAlpha(1);
            return;
        }
        var components = at.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Visual visual) visual.Material.Colour = tint;
    }
}
