namespace Drellix.Engine.Rendering.Models;

/// <summary>A finished mesh. It never changes; everything of the same shapes shares one.</summary>
/// <param name="corners">Three vertices a triangle, by number.</param>
/// <param name="hull">The same, where only places and outward directions count: fewer vertices do for shadows and outlines.</param>
public sealed class MeshData(MeshVertex[] vertices, int[] corners, int[] hull)
{
    const float FootHeight = 0.2f;

    public static readonly MeshData Empty = new([], [], []);

    public ReadOnlySpan<MeshVertex> Vertices => vertices;

    public ReadOnlySpan<int> Corners => corners;

    public ReadOnlySpan<int> Hull => hull;

    /// <summary>All in the mesh's own space.</summary>
    public Sphere Bounds { get; } = Around(vertices);

    /// <summary>The corners of the box around what touches the ground when it stands there; empty for what floats.</summary>
    public (Vector3 Low, Vector3 High) Foot { get; } = BoxAround(Array.FindAll(vertices, static vertex => vertex.Place.Y < FootHeight));

    /// <summary>The host's copy on the graphics card.</summary>
    public IDisposable? Drawn { get; set; }

    static (Vector3 Low, Vector3 High) BoxAround(MeshVertex[] vertices)
    {
        if (vertices.Length == 0) return default;
        Vector3 low = vertices[0].Place, high = low;
        foreach (var vertex in vertices) (low, high) = (Vector3.Min(low, vertex.Place), Vector3.Max(high, vertex.Place));
        return (low, high);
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
