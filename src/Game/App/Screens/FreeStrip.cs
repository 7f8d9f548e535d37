namespace Drellix.Game.App.Screens;

/// <summary>Finds where something short may lie over the screens and hide neither texts nor buttons.</summary>
static class FreeStrip
{
    /// <summary>Canvas units above the middle, between which it lies: the lower edge of the currencies, and the lowest place.</summary>
    const float Top = 850, Foot = -350;

    /// <summary>Canvas units between two places that are tried.</summary>
    const float Step = 8;

    /// <summary>A higher button is a card, on which only the texts count.</summary>
    const float MostButton = 240;

    /// <param name="self">What looks for a place; it hides nothing from itself.</param>
    /// <returns>The height of its middle: the highest free place, or where it hides least.</returns>
    public static float Find(UIRect self, Vector2 size)
    {
        var scenes = self.Object.World.Scenes;
        var ground = scenes.FindFirst<PopupBackgroundManager>();
        Area[] taken = [.. scenes.FindAll<Widget>().Where(IsInTheWay).Select(AreaOf).Where(static area => area.Width > 0)];
        float highest = Top - size.Y / 2, lowest = Foot + size.Y / 2;
        return Enumerable.Range(0, (int)((highest - lowest) / Step)).Select(i => highest - i * Step).MinBy(height => taken.Sum(area => Hidden(area, height)));

        bool IsInTheWay(Widget widget) => !widget.Transform.IsBelow(self) && ground?.Covers(widget.Transform) != true && IsSeen(widget.Rect);

        float Hidden(in Area area, float height)
        {
            var middle = new Vector2(0, height);
            var hidden = new Area(middle - size / 2, middle + size / 2).Within(area);
            return MathF.Max(0, hidden.Width) * MathF.Max(0, hidden.Height);
        }
    }

    static Area AreaOf(Widget widget) => widget switch
    {
        TextWidget { Text.Length: > 0 } text => text.TextPlace.Through(text.Rect.ToCanvas),
        Button { Rect.Height: <= MostButton } button => button.Rect.CanvasArea,
        _ => default,
    };

    static bool IsSeen(UIRect part)
    {
        for (Transform? at = part; at is UIRect rect; at = at.Parent)
            if (!rect.IsShown || rect.Alpha <= 0) return false;
        return true;
    }
}
