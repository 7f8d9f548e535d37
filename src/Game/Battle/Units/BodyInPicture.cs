namespace Drellix.Game.Battle.Units;

/// <summary>Where the body of a large unit lies in the picture, with all that it spreads and lifts.</summary>
public static class BodyInPicture
{
    /// <summary>Some part of it lies in this area of the canvas.</summary>
    public static bool IsBodyIn(this Camera camera, BaseEnemy unit, in Area area)
    {
        foreach (var look in unit.Looks)
            if (IsShown(look) && AreaOf(camera, look).Touches(area)) return true;
        return false;
    }

    /// <summary>How far it reaches to the left and to the right on the canvas; the first is above the second when nothing of it is shown.</summary>
    public static (float Left, float Right) SidesOf(this Camera camera, BaseEnemy unit)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var look in unit.Looks)
        {
            if (!IsShown(look)) continue;
            var area = AreaOf(camera, look);
            (left, right) = (MathF.Min(left, area.Min.X), MathF.Max(right, area.Max.X));
        }
        return (left, right);
    }

    static bool IsShown(Mesh look) => look is { Role: MeshRole.Figure, Object.IsActive: true } && !look.Data.Corners.IsEmpty;

    static Area AreaOf(Camera camera, Mesh look)
    {
        var (low, high) = look.Data.Box;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (int corner = 0; corner < 8; corner++)
        {
            var local = new Vector3((corner & 1) == 0 ? low.X : high.X, (corner & 2) == 0 ? low.Y : high.Y, (corner & 4) == 0 ? low.Z : high.Z);
            var place = camera.WorldToCanvas(look.Transform.ToWorld(local)).Flat();
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }
        return new Area(min, max);
    }
}
