namespace Drellix.Engine.Rendering.Models;

/// <summary>A finished mesh, three vertices a triangle. It never changes; everything of the same shapes shares one.</summary>
public sealed class MeshData(MeshVertex[] vertices)
{
    const float FootHeight = 0.2f;

    public static readonly MeshData Empty = new([]);

    public ReadOnlySpan<MeshVertex> Vertices => vertices;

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
