namespace Drellix.Engine.Rendering.Models;

/// <summary>A finished mesh, three vertices a triangle. It never changes; everything of the same shapes shares one.</summary>
public sealed class MeshData(MeshVertex[] vertices)
{
    public static readonly MeshData Empty = new([]);

    public ReadOnlySpan<MeshVertex> Vertices => vertices;

    /// <summary>In the mesh's own space.</summary>
    public Sphere Bounds { get; } = Around(vertices);

    /// <summary>The host's copy on the graphics card.</summary>
    public IDisposable? Drawn { get; set; }

    static Sphere Around(MeshVertex[] vertices)
    {
        if (vertices.Length == 0) return default;
        Vector3 low = vertices[0].Place, high = low;
        foreach (var vertex in vertices) (low, high) = (Vector3.Min(low, vertex.Place), Vector3.Max(high, vertex.Place));
        var centre = (low + high) / 2;
        float most = 0;
        foreach (var vertex in vertices) most = MathF.Max(most, Vector3.DistanceSquared(vertex.Place, centre));
        return new Sphere(centre, MathF.Sqrt(most));
    }
}
