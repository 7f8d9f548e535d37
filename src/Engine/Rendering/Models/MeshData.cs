namespace Drellix.Engine.Rendering.Models;

/// <summary>A finished mesh. It never changes; everything of the same shapes shares one.</summary>
/// <param name="corners">Three vertices a triangle, by number.</param>
/// <param name="hull">The same, where only places and outward directions count: fewer vertices do for outlines.</param>
/// <param name="solids">For its shadow.</param>
/// <param name="up">The height axis.</param>
/// <param name="coarse">The same shapes with fewer triangles, if that makes a difference.</param>
public sealed class MeshData(MeshVertex[] vertices, int[] corners, int[] hull, MeshSolids solids, Vector3 up, MeshData? coarse = null)
{
    const float FootHeight = 0.2f;

    public ReadOnlySpan<MeshVertex> Vertices => vertices;

    public ReadOnlySpan<int> Corners => corners;

    public ReadOnlySpan<int> Hull => hull;

    public MeshSolids Solids => solids;

    /// <summary>All in the mesh's own space.</summary>
    public Sphere Bounds { get; } = Around(vertices);

    /// <summary>Two corners of the box around it.</summary>
    public (Vector3 Low, Vector3 High) Box { get; } = BoxAround(vertices);

    public Vector3 Up => up;

    /// <summary>The corners of the box around what touches the ground when it stands there; empty for what floats.</summary>
    public (Vector3 Low, Vector3 High) Foot { get; } = BoxAround(vertices, up);

    /// <summary>The foot does not fill its box.</summary>
    public bool HasRoundFoot { get; } = IsRound(vertices, up);

    /// <summary>What is drawn of it in a crowd.</summary>
    public MeshData Coarse => coarse ?? this;

    /// <summary>The host's copy on the graphics card.</summary>
    public IDisposable? Drawn { get; set; }

    /// <summary>Ends the host's copies.</summary>
    internal void Release()
    {
        Drawn?.Dispose();
        Drawn = null;
        if (Coarse != this) Coarse.Release();
    }

    static bool IsInFoot(in MeshVertex vertex, Vector3 up) => Vector3.Dot(vertex.Place, up) < FootHeight;

    static bool IsRound(MeshVertex[] vertices, Vector3 up)
    {
        var (low, high) = BoxAround(vertices, up);
        var (middle, half) = ((low + high) / 2, Vector3.Max((high - low) / 2, new Vector3(1e-3f)));
        int filled = 0;
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)])
            if (Reaches(corner)) filled++;
        return filled < 3;

        bool Reaches(Vector2 corner)
        {
            foreach (ref readonly var vertex in vertices.AsSpan())
            {
                if (!IsInFoot(vertex, up)) continue;
                var share = (vertex.Place - middle) / half;
                if (share.X * corner.X > 0.85f && (up.Y > 0.5f ? share.Z : share.Y) * corner.Y > 0.85f) return true;
            }
            return false;
        }
    }

    /// <param name="up">Only what touches the ground counts; nothing counts all.</param>
    static (Vector3 Low, Vector3 High) BoxAround(MeshVertex[] vertices, Vector3? up = null)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (ref readonly var vertex in vertices.AsSpan())
            if (up is not { } height || IsInFoot(vertex, height)) (low, high) = (Vector3.Min(low, vertex.Place), Vector3.Max(high, vertex.Place));
        return low.X <= high.X ? (low, high) : default;
    }

    static Sphere Around(MeshVertex[] vertices)
    {
        var (low, high) = BoxAround(vertices);
        var centre = (low + high) / 2;
        float most = 0;
        foreach (var vertex in vertices) most = MathF.Max(most, Vector3.DistanceSquared(vertex.Place, centre));
        return new Sphere(centre, MathF.Sqrt(most));
    }
}
