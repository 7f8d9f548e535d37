namespace Drellix.Game.UI.Battle;

/// <summary>The line around the middle of the picture on which signs stand, in canvas units from there.</summary>
/// <param name="Below">Less than above, where the controls lie.</param>
public readonly record struct SignFrame(float HalfWidth, float Above, float Below)
{
    /// <summary>From the middle of a sign to the foot of its text.</summary>
    const float SignSize = 84;

    float Width => 2 * HalfWidth;

    float Height => Above + Below;

    float Length => 2 * (Width + Height);

    /// <summary>The same without what a plate at the upper edge covers.</summary>
    public SignFrame Under(in Area plate) => this with { Above = MathF.Min(Above, plate.Min.Y - SignSize) };

    /// <summary>Where the way from the middle meets it.</summary>
    public Vector2 Meet(Vector2 way)
    {
        float high = way.Y > 0 ? Above : -Below;
        if (way.X == 0) return new Vector2(0, high);
        float x = MathF.CopySign(HalfWidth, way.X);
        float y = way.Y / way.X * x;
        return MathF.Abs(y) > MathF.Abs(high) ? new Vector2(high * way.X / way.Y, high) : new Vector2(x, y);
    }

    /// <summary>Takes places in the middle of its upper side, so that no sign comes to stand there.</summary>
    public void KeepFree(int places, List<float> taken, float distance)
    {
        for (int i = 0; i < places; i++) taken.Add(HalfWidth + (i - (places - 1) / 2f) * distance);
    }

    /// <summary>Takes the places at which a sign would touch this part of the display.</summary>
    public void KeepFree(in Area part, List<float> taken, float distance)
    {
        float way = WayTo(Nearest(part.Centre)), room = MathF.Max(0, MathF.Max(part.Width, part.Height) / 2 + SignSize - distance);
        // No gap in the middle of a wide part is as wide as a sign.
        int gaps = 1 + (int)(room / distance);
        for (int i = 0; i <= gaps; i++) taken.Add(way - room + 2 * room * i / gaps);
    }

    /// <summary>A sign that would cover the squad stands below it, or above it where no room is left there.</summary>
    public static Vector2 Beside(in Area squad, Vector2 place)
    {
        if (!squad.Grown(SignSize).Contains(place)) return place;
        float below = squad.Min.Y - SignSize;
        return place with { Y = below - SignSize > -UIRect.Screen.Y / 2 ? below : squad.Max.Y + SignSize };
    }

    /// <summary>The nearest place on it that keeps its distance from those taken.</summary>
    /// <param name="taken">How far along it they are. The new place joins them.</param>
    public Vector2 Settle(Vector2 place, List<float> taken, float distance)
    {
        float wanted = WayTo(place);
        float on = Pass(taken, wanted, distance), back = Pass(taken, wanted, -distance);
        float chosen = on - wanted <= wanted - back ? on : back;
        taken.Add(chosen);
        return chosen == wanted ? place : At(chosen);
    }

    Vector2 Nearest(Vector2 point)
    {
        point = Vector2.Clamp(point, new Vector2(-HalfWidth, -Below), new Vector2(HalfWidth, Above));
        float toTop = Above - point.Y, toFoot = point.Y + Below;
        if (HalfWidth - MathF.Abs(point.X) <= MathF.Min(toTop, toFoot)) return point with { X = MathF.CopySign(HalfWidth, point.X) };
        return point with { Y = toTop < toFoot ? Above : -Below };
    }

    float Pass(List<float> taken, float way, float distance)
    {
        // Each of them is passed once at most.
        for (int i = 0; i < taken.Count; i++)
            foreach (float other in taken)
            {
                float gap = MathF.IEEERemainder(way - other, Length);
                if (MathF.Abs(gap) < MathF.Abs(distance) - 0.01f) way += distance - gap;
            }
        return way;
    }

    /// <summary>Clockwise from the upper left corner.</summary>
    float WayTo(Vector2 place)
    {
        if (place.Y >= Above) return HalfWidth + place.X;
        if (place.X >= HalfWidth) return Width + Above - place.Y;
        if (place.Y <= -Below) return Width + Height + HalfWidth - place.X;
        return 2 * Width + Height + Below + place.Y;
    }

    Vector2 At(float way)
    {
        way -= MathF.Floor(way / Length) * Length;
        if (way < Width) return new Vector2(way - HalfWidth, Above);
        way -= Width;
        if (way < Height) return new Vector2(HalfWidth, Above - way);
        way -= Height;
        return way < Width ? new Vector2(HalfWidth - way, -Below) : new Vector2(-HalfWidth, way - Width - Below);
    }
}
