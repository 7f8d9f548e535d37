namespace Drellix.Engine.Rendering.Shapes;

/// <summary>Something flat along a line through points. Its height above the ground decides what covers what.</summary>
public abstract class Band : Shape
{
    [Setting("Across and along, one point after another.", Required = true)] public Vector2[] Points { get; set; } = [];

    [Setting("In world units.")] public float Width { get; set; } = 4;

    [Setting("How far to the right of its points it runs, in world units.")] public float Beside { get; set; }

    [Setting("It ends where it begins, as a ring.")] public bool Closed { get; set; }

    [Setting("Further bands that leave it, such as side roads: points like its own, with \";\" between two bands.")] public PointRows Branches { get; set; }

    protected override bool HasDents => true;

    protected override void AddSettings(ref ulong key)
    {
        foreach (var way in Branches.Rows.Prepend(Points))
        {
            Mix(ref key, way.Length);
            foreach (var point in way)
            {
                Mix(ref key, point.X);
                Mix(ref key, point.Y);
            }
        }
        Mix(ref key, Width);
        Mix(ref key, Beside);
        Mix(ref key, Closed ? 1 : 0);
    }

    protected sealed override void Build(MeshBuilder builder)
    {
        if (Points.Length > 1) Build(builder, new SmoothWay(Points, Closed && Points.Length > 2));
        foreach (var way in Branches.Rows) Build(builder, new SmoothWay(way, isClosed: false));
    }

    private protected abstract void Build(MeshBuilder builder, SmoothWay way);

    /// <summary>Both rims at a share of the way.</summary>
    /// <param name="left">How far the left one is from the middle, as a share of half the width.</param>
    private protected (Vector3 Left, Vector3 Right) Rims(SmoothWay way, float share, float left = 1, float right = 1)
    {
        var (place, across) = way.At(share);
        place += across * Beside;
        var side = across * (Width / 2);
        return (OnGround(place - side * left), OnGround(place + side * right));
    }

    /// <summary>The place at a share of the way and so far to the right of it, in world units.</summary>
    private protected static Vector3 Across(SmoothWay way, float share, float beside)
    {
        var (place, across) = way.At(share);
        return OnGround(place + across * beside);
    }

    /// <summary>A piece between two cuts across the band.</summary>
    protected static void Face(MeshBuilder builder, Vector3 left, Vector3 right, Vector3 nextLeft, Vector3 nextRight) =>
        builder.Face((left + right) / 2 - Vector3.UnitY, left, right, nextRight, nextLeft);

    static Vector3 OnGround(Vector2 place) => new(place.X, 0, place.Y);
}
