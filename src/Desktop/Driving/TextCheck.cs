using Drellix.Engine.UI.Space;
using Drellix.Engine.UI.Widgets;

namespace Drellix.Desktop.Driving;

/// <summary>Finds texts that a player cannot read as they stand: too long for their place, or written over each other.</summary>
public sealed class TextCheck(World world)
{
    /// <summary>What sticks out by less catches no eye, in canvas units.</summary>
    const float Tolerance = 3;

    /// <summary>Free above and below the letters of a line, as a share of their size.</summary>
    const float Leading = 0.25f;

    /// <summary>One line for each fault: the text, its node and what is wrong.</summary>
    public void Write(TextWriter output)
    {
        var texts = world.Scenes.FindAll<TextWidget>().Where(static text => text.Text.Length > 0 && Screen.IsSeen(text.Rect)).ToList();
        foreach (var text in texts)
        {
            if (FaultOf(text) is { } fault) output.WriteLine($"\"{text.Text}\" {fault}: {text.Object.Path}");
        }
        texts.RemoveAll(static text => PlaceOf(text) is not { Width: > 0, Height: > 0 });
        for (int i = 0; i < texts.Count; i++)
        {
            if (GroundOf(texts[i].Rect) is not { } ground) continue;
            var place = PlaceOf(texts[i]);
            foreach (var other in texts.Skip(i + 1))
            {
                if (GroundOf(other.Rect) == ground && place.Touches(PlaceOf(other)))
                    output.WriteLine($"\"{texts[i].Text}\" touches \"{other.Text}\": {texts[i].Object.Path}, {other.Object.Path}");
            }
        }
    }

    static string? FaultOf(TextWidget text)
    {
        var (area, place) = (text.Rect.Area, text.TextPlace);
        if (place.Width > area.Width + Tolerance) return $"is {place.Width - area.Width:0} too wide";
        if (place.Height - 2 * Leading * text.ShownFontSize > area.Height + Tolerance) return $"is {place.Height - area.Height:0} too high";
        if (GroundOf(text.Rect) is not { } ground) return null;
        var (letters, plate) = (PlaceOf(text), ground.CanvasArea.Grown(Tolerance));
        return letters.Min.X < plate.Min.X || letters.Max.X > plate.Max.X ? $"sticks out of {ground.Object.Name}" : null;
    }

    /// <summary>The plate on which a text stands, or the whole screen.</summary>
    static UIRect? GroundOf(UIRect text)
    {
        for (var at = text; at is not null; at = at.Parent as UIRect)
            if (at.Widget?.Look.HasPlate == true) return at;
        return null;
    }

    /// <summary>Where its letters are seen; turned inside out when none are. Lists and strips cut off what has scrolled out of them.</summary>
    static Area PlaceOf(TextWidget text)
    {
        var free = new Vector2(0, Leading * text.ShownFontSize);
        var place = new Area(text.TextPlace.Min + free, text.TextPlace.Max - free).Through(text.Rect.ToCanvas);
        for (var at = text.Rect.Parent; at is not null; at = at.Parent)
            if (at is UIRect { Widget: Scroll strip } around) place = place.Within(strip.Viewport.Through(around.ToCanvas));
        return place;
    }
}
