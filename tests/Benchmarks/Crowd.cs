namespace Drellix.Benchmarks;

/// <summary>
/// The bodies of a full battle: pushed units that crowd together among walls, and bullets that end at what they hit and are
/// fired anew from where they began. Both physics get the same places and speeds.
/// </summary>
sealed class Crowd
{
    public const int Units = 150, Bullets = 3000, Walls = 300;
    public const float UnitRadius = 0.45f, BulletRadius = 0.12f, UnitSpeed = 2, BulletSpeed = 15;

    /// <summary>A level of ten letters by eighty.</summary>
    public static readonly Vector2 Field = new(20, 160);

    /// <summary>Low cover, two units long.</summary>
    public static readonly Vector2 WallSize = new(2, 0.6f);

    readonly Random _random = new(7);

    public Crowd()
    {
        for (int i = 0; i < Walls; i++) WallPlaces.Add(new Vector2(_random.Next(10) * 2 + 1, _random.Next(80) * 2 + 1));
        for (int i = 0; i < Units; i++) UnitPlaces.Add(Draw());
        for (int i = 0; i < Bullets; i++)
        {
            BulletPlaces.Add(DrawFree());
            BulletWays.Add(Angles.DirectionFromRight(_random.NextSingle() * 360) * BulletSpeed);
        }
    }

    public List<Vector2> WallPlaces { get; } = [];

    public List<Vector2> UnitPlaces { get; } = [];

    public List<Vector2> BulletPlaces { get; } = [];

    public List<Vector2> BulletWays { get; } = [];

    public static SceneObject Place(string name, Vector2 place, int layer, params Component[] components)
    {
        var made = new SceneObject(name) { Layer = layer };
        made.Transform.Position = place.At(0);
        foreach (var component in components) made.Add(component);
        return made;
    }

    /// <summary>Units walk to the nearest of eight meeting points, where they press on each other.</summary>
    public static Vector2 UnitWay(Vector2 at)
    {
        var goal = new Vector2(10, MathF.Floor(at.Y / 20) * 20 + 10);
        return (goal - at).Normal() * UnitSpeed;
    }

    /// <summary>Bullets turn back at the border.</summary>
    public static Vector2 BulletWay(Vector2 at, Vector2 way) => new(
        at.X < 0 ? MathF.Abs(way.X) : at.X > Field.X ? -MathF.Abs(way.X) : way.X,
        at.Y < 0 ? MathF.Abs(way.Y) : at.Y > Field.Y ? -MathF.Abs(way.Y) : way.Y);

    Vector2 DrawFree()
    {
        while (true)
        {
            var place = Draw();
            if (WallPlaces.TrueForAll(wall => MathF.Abs(wall.X - place.X) > 1.5f || MathF.Abs(wall.Y - place.Y) > 0.8f)) return place;
        }
    }

    Vector2 Draw() => new Vector2(_random.NextSingle(), _random.NextSingle()) * Field;
}
