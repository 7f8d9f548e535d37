namespace Drellix.Engine.UI.Layout;

/// <summary>
/// Children one after another. Those that are stretched along the line share the room that the others leave; across it each
/// one stands where its own anchor says.
/// </summary>
public abstract class Line(bool isDown) : LayoutWidget
{
    protected override Vector2 Place(in Area area)
    {
        float taken = 0, across = 0, gap = Along(Gap);
        int count = 0, stretched = 0;
        for (int at = 0; Next(ref at) is { } child; count++)
        {
            if (IsStretched(child)) stretched++;
            else taken += Along(child.Size);
            across = MathF.Max(across, Across(child.Size));
        }
        taken += gap * Math.Max(0, count - 1);
        float room = Along(area.Size), share = stretched > 0 ? MathF.Max(0, room - taken) / stretched : 0;
        float way = stretched > 0 ? 0 : (room - taken) * Start(Look.Align);
        for (int at = 0; Next(ref at) is { } child;)
        {
            float length = IsStretched(child) ? share : Along(child.Size);
            float breadth = (isDown ? child.Anchor.IsWide : child.Anchor.IsTall) ? Across(area.Size) : Across(child.Size);
            var size = isDown ? new Vector2(breadth, length) : new Vector2(length, breadth);
            if (size != child.Size) child.TakeSize(size);
            float aside = (Across(area.Size) - breadth) * (isDown ? child.Anchor.Own.X : child.Anchor.Own.Y);
            child.PlaceCorner(isDown
                ? new Vector2(area.Min.X + aside, area.Max.Y - way - length)
                : new Vector2(area.Min.X + way, area.Min.Y + aside));
            way += length + gap;
        }
        return isDown ? new Vector2(across, taken) : new Vector2(taken, across);
    }

    protected override Vector2 FitSize(Vector2 content) => isDown ? Rect.Size with { Y = content.Y } : Rect.Size with { X = content.X };

    /// <summary>Which share of the free room lies before the first child.</summary>
    float Start(Alignment align) => isDown
        ? (align & Alignment.Top) != 0 ? 0 : (align & Alignment.Bottom) != 0 ? 1 : 0.5f
        : (align & Alignment.Left) != 0 ? 0 : (align & Alignment.Right) != 0 ? 1 : 0.5f;

    bool IsStretched(UIRect child) => isDown ? child.Anchor.IsTall : child.Anchor.IsWide;

    float Along(Vector2 size) => isDown ? size.Y : size.X;

    float Across(Vector2 size) => isDown ? size.X : size.Y;
}

/// <summary>Children from left to right.</summary>
public sealed class Row() : Line(isDown: false);

/// <summary>Children from top to bottom.</summary>
public sealed class Column() : Line(isDown: true);
