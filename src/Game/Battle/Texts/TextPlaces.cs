namespace Drellix.Game.Battle.Texts;

/// <summary>Finds a place for each new text at which it touches neither the squad nor the texts that still stand.</summary>
public sealed class TextPlaces
{
    /// <summary>Canvas units that a text rises while it stands.</summary>
    public const float Rise = 80;

    /// <summary>Seconds for which it stands.</summary>
    const float Life = 0.75f;

    /// <summary>Canvas units between two texts side by side: numbers that touch read as one.</summary>
    const float Gap = 16;

    const int Remembered = 8, Certain = 4, Columns = 2, Rows = 10;

    /// <summary>What even a short number takes, in canvas units.</summary>
    static readonly Vector2 _least = new(108, 62);

    /// <summary>
    /// Steps from the wanted place, in sizes of the text; the nearest first. One aside takes a word so far that it would seem to
    /// speak of somebody else.
    /// </summary>
    static readonly Vector2[] _steps = MakeSteps(1.6f), _stepsOfWords = MakeSteps(5);

    readonly (Vector2 Start, Vector2 Size, double Since)[] _last = new (Vector2, Vector2, double)[Remembered];
    int _next;

    /// <summary>Canvas units that the bars take at the top.</summary>
    public float Bars { get; set; }

    /// <summary>Parts of the display that a text may not touch, such as buttons.</summary>
    public List<Area> Controls { get; } = [];

    /// <summary>A text that would run off the side of the picture, or up below the bars at its top, moves in. What happens further out stays out.</summary>
    /// <param name="wanted">The middle of the text, on the canvas.</param>
    /// <param name="keepClear">What no text may cover on its way up.</param>
    /// <param name="now">Seconds of game time.</param>
    public Vector2 Find(Vector2 wanted, Vector2 textSize, Area keepClear, double now)
    {
        var size = Vector2.Max(textSize + new Vector2(Gap, 0), _least);
        float edge = (UIRect.Screen.X - size.X) / 2;
        if (MathF.Abs(wanted.X) < edge + size.X) wanted.X = Math.Clamp(wanted.X, -edge, edge);
        if (wanted.Y < UIRect.Screen.Y / 2 + size.Y * 2) wanted.Y = MathF.Min(wanted.Y, Highest(size));
        var place = Choose(wanted, size, keepClear, now, Remembered) ?? Choose(wanted, size, keepClear, now, Certain) ?? wanted;
        _last[_next++ % Remembered] = (place, size, now);
        return place;
    }

    /// <summary>The text that was given this place has gone before its time.</summary>
    public void Free(Vector2 place)
    {
        foreach (ref var last in _last.AsSpan())
            if (last.Start == place) last.Size = default;
    }

    /// <param name="aside">How many steps up one aside counts for: a text beside its unit is further away than one above it.</param>
    static Vector2[] MakeSteps(float aside)
    {
        var steps = new List<Vector2>();
        for (int up = 0; up < Rows; up++)
            for (int across = -Columns; across <= Columns; across++) steps.Add(new Vector2(across, up));
        return [.. steps.OrderBy(step => MathF.Abs(step.X) * aside + step.Y)];
    }

    float Highest(Vector2 size) => (UIRect.Screen.Y - size.Y) / 2 - Bars - Rise;

    static bool Touch(Vector2 one, Vector2 other, Vector2 room) => MathF.Abs(one.X - other.X) < room.X && MathF.Abs(one.Y - other.Y) < room.Y;

    Vector2? Choose(Vector2 wanted, Vector2 size, in Area keepClear, double now, int count)
    {
        foreach (var step in size.X > _least.X * 1.5f ? _stepsOfWords : _steps)
        {
            var place = wanted + step * size;
            if (MathF.Abs(place.X) + size.X / 2 > UIRect.Screen.X / 2 || place.Y > Highest(size)) continue;
            if (!Covers(place, size, keepClear) && !IsUnderControls(place, size) && IsFree(place, size, now, count)) return place;
        }
        return null;
    }

    bool IsUnderControls(Vector2 place, Vector2 size)
    {
        foreach (var part in Controls)
            if (Covers(place, size, part)) return true;
        return false;
    }

    static bool Covers(Vector2 place, Vector2 size, in Area keepClear)
    {
        var half = size / 2;
        return place.X + half.X > keepClear.Min.X && place.X - half.X < keepClear.Max.X
            && place.Y + half.Y + Rise > keepClear.Min.Y && place.Y - half.Y < keepClear.Max.Y;
    }

    /// <summary>Both rise at the same pace, so they may touch now or in the end, when the older one waits for the younger.</summary>
    bool IsFree(Vector2 place, Vector2 size, double now, int count)
    {
        for (int i = 1; i <= count; i++)
        {
            var (start, otherSize, since) = _last[(_next - i + Remembered * 2) % Remembered];
            float age = (float)(now - since);
            if (otherSize == default || age >= Life) continue;
            var room = (size + otherSize) / 2;
            float left = 1 - age / Life;
            var present = start + new Vector2(0, Rise * (1 - left * left));
            if (Touch(place, start, room) || Touch(place, present, room)) return false;
        }
        return true;
    }
}
