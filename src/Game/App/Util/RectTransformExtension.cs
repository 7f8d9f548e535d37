namespace Drellix.Game.App.Util;

/// <summary>Whether a node lies on the screen. All canvases fill the same screen, so no camera is asked.</summary>
public static class RectTransformExtension
{
    /// <summary>0 to 4.</summary>
    public static int CountCornersVisibleFrom(this UIRect rectTransform)
    {
        var (area, toCanvas) = (rectTransform.Area, rectTransform.ToCanvas);
        int count = 0;
        foreach (var corner in (ReadOnlySpan<Vector2>)[area.Min, area.Max, new(area.Min.X, area.Max.Y), new(area.Max.X, area.Min.Y)])
            if (IsOnScreen(Vector2.Transform(corner, toCanvas))) count++;
        return count;
    }

    public static bool IsFullyVisibleFrom(this UIRect rectTransform) => rectTransform.Object.IsActive && rectTransform.CountCornersVisibleFrom() == 4;

    /// <summary>At least one corner.</summary>
    public static bool IsVisibleFrom(this UIRect rectTransform) => rectTransform.Object.IsActive && rectTransform.CountCornersVisibleFrom() > 0;

    public static bool IsPositionVisible(this UIRect rectTransform) => rectTransform.Object.IsActive && IsOnScreen(rectTransform.Position.Flat());

    /// <summary>The right and the upper edge belong to what lies beyond, or the next page would count as visible.</summary>
    static bool IsOnScreen(Vector2 canvas) =>
        UIRect.ScreenArea.Contains(canvas) && canvas.X < UIRect.ScreenArea.Max.X && canvas.Y < UIRect.ScreenArea.Max.Y;
}
