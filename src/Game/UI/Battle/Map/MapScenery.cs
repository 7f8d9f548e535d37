namespace Drellix.Game.UI.Battle;

/// <summary>What stands on the land of a chapter: its landmarks, and common things wherever road, levels and water leave room.</summary>
public sealed class MapScenery : MapLayer
{
    /// <summary>Canvas units: the grid on which common things stand, each a little beside its place.</summary>
    const float Grid = 84;

    /// <summary>
    /// Canvas units that stay free: from the middle of the road, around a level and its stars,
    /// around the sign, and below the edge of the next land.
    /// </summary>
    const float BesideRoad = 46, BesideLevel = 94, BesideSign = 10, BelowEdge = 100;

    /// <summary>Canvas units from the middle of a level down to its stars.</summary>
    const float Stars = 28;

    /// <summary>Canvas units from the middle of the land to the side: no common thing stands further out, so that most of it is seen.</summary>
    const float Aside = 505;

    /// <summary>Canvas units of a common thing.</summary>
    const float Size = 150;

    /// <summary>Half of what a thing takes up on the ground, as a share of its size.</summary>
    const float Foot = 0.3f;

    /// <summary>Half the height of its picture, as a share of that.</summary>
    const float Tall = 0.5f / Foot;

    [Setting("Common things; like stands beside like.", Names = "Icon", Required = true)] string[] _common = [];
    [Setting("Share of the free places on which something stands, apart from groves and clearings.")] float _fullness = 0.3f;
    [Setting("Changes where common things stand.")] int _seed = 1;
    [Setting("What makes the place known.")] Landmark[] _landmarks = [];

    Thing[] _things = [];

    record struct Thing(string Icon, Vector2 At, float Size, float Scale);

    /// <param name="levels">Their middles, in this node's own space.</param>
    /// <param name="sign">Says which land this is.</param>
    public void Around(MapRoad road, Vector2[] levels, MapBand[] bands, UIRect sign)
    {
        var things = _landmarks.Select(static mark => new Thing(mark.Icon, mark.At, mark.Size, 1)).ToList();
        var random = new Random(_seed);
        Vector2 end = Rect.Size / 2, signHalf = sign.Size / 2 + new Vector2(BesideSign);
        var signMiddle = sign.LocalPosition.Flat();
        for (float y = Grid / 2 - end.Y; y < end.Y; y += Grid)
            for (float x = -end.X; x <= end.X; x += Grid)
                if (Grow(new Vector2(x, y), random) is { } thing && IsFree(thing.At, Size * thing.Scale * Foot)) things.Add(thing);
        // What stands further down hides what stands behind it.
        _things = [.. things.OrderByDescending(static thing => thing.At.Y - thing.Size * thing.Scale * Foot)];

        bool IsFree(Vector2 at, float foot) =>
            IsClearOfEdges(at, foot)
            && (MathF.Abs(at.X - signMiddle.X) > signHalf.X + foot || at.Y - foot * Tall >= signMiddle.Y + signHalf.Y)
            && Distance(at, road.Points) >= BesideRoad + foot
            && Array.TrueForAll(levels, level => Distance(at, [level, level - new Vector2(0, Stars)]) >= BesideLevel + foot)
            && Array.TrueForAll(bands, band => Distance(at, band.Way) >= band.Breadth / 2 + foot)
            && Array.TrueForAll(_landmarks, mark => Vector2.Distance(at, mark.At) >= RoomOf(mark) + foot);
    }

    protected override void Draw(IPainter painter)
    {
        base.Draw(painter);
        // A chapter further, so that its photographs are there when it comes into view.
        if (!IsWithin(Rect.Height)) return;
        foreach (var thing in _things)
        {
            // Scaled here, so that all of a kind share one drawing.
            painter.Transform = Matrix3x2.CreateScale(thing.Scale) * Matrix3x2.CreateTranslation(thing.At) * Seen;
            painter.Icon(new Vector2(-thing.Size / 2), new Vector2(thing.Size), thing.Icon, Look.Colour);
        }
        painter.Transform = Seen;
    }

    /// <summary>What would stand near a point of the grid, if there is room; nothing in a clearing.</summary>
    Thing? Grow(Vector2 point, Random random)
    {
        var at = point + new Vector2((random.NextSingle() - 0.5f) * Grid * 0.8f, (random.NextSingle() - 0.5f) * Grid * 0.7f);
        // Two slow waves make groves and clearings, and let like stand beside like. A grove is highest in its middle.
        float grove = MathF.Sin(at.X / 150 + _seed * 2.4f) * MathF.Cos(at.Y / 130 + _seed * 1.7f);
        float kind = 0.5f + 0.5f * MathF.Sin((at.X - at.Y) / 170 + _seed);
        float scale = 0.8f + 0.26f * grove + 0.14f * random.NextSingle();
        string icon = _common[(int)Math.Clamp((kind + 0.5f * (random.NextSingle() - 0.5f)) * _common.Length, 0, _common.Length - 1)];
        if (random.NextSingle() >= _fullness + 0.9f * grove) return null;
        // What the edge of the screen would cut off steps inwards, and what lies wholly beyond it is left out.
        float beyond = MathF.Abs(at.X) - Aside;
        if (beyond > Grid * 0.8f) return null;
        if (beyond > 0) at.X -= 2 * beyond * MathF.Sign(at.X);
        return new Thing(icon, at, Size, scale);
    }

    /// <summary>The land before this one would cut off what hangs over the edge.</summary>
    bool IsClearOfEdges(Vector2 at, float foot) => at.Y - foot * Tall >= -Rect.Size.Y / 2 && at.Y <= Rect.Size.Y / 2 - BelowEdge;

    /// <summary>Canvas units around its middle on which nothing common stands.</summary>
    static float RoomOf(Landmark mark) => mark.Room > 0 ? mark.Room : mark.Size * Foot * 1.3f;

    static float Distance(Vector2 point, ReadOnlySpan<Vector2> way)
    {
        float nearest = float.MaxValue;
        for (int i = 1; i < way.Length; i++)
        {
            Vector2 from = way[i - 1], along = way[i] - from;
            float share = Math.Clamp(Vector2.Dot(point - from, along) / MathF.Max(along.LengthSquared(), 1), 0, 1);
            nearest = MathF.Min(nearest, Vector2.Distance(point, from + along * share));
        }
        return nearest;
    }
}

/// <summary>A thing with a place of its own on the map.</summary>
public sealed class Landmark
{
    [Setting(Names = "Icon", Required = true)] public string Icon { get; private set; } = "";

    [Setting("Its middle, from the middle of the chapter.")] public Vector2 At { get; private set; }

    [Setting("Canvas units.")] public float Size { get; private set; } = 220;

    [Setting("Canvas units around its middle on which nothing common stands; 0 for what it takes up itself.")] public float Room { get; private set; }
}
