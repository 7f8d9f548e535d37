namespace Drellix.Desktop.Drawing.Models;

/// <summary>
/// Keeps a crowd affordable. The figures that joined first, the squad among them, are drawn with all their detail, the next ones
/// from plain solids, and what comes on top of that from their largest parts, without outlines and shadows. The larger the crowd,
/// the fewer stand out of it; a usual battle never gets there.
/// </summary>
sealed class CrowdDetail
{
    /// <summary>Triangles of some thirty and of some eighty units.</summary>
    const int Crowded = 10_000, Packed = 25_000;

    int _fineBudget, _linedBudget, _coarseBudget, _triangles;

    /// <summary>There is still room for outlines and shadows.</summary>
    public bool HasLines => _triangles <= _linedBudget;

    /// <param name="total">Triangles of all figures in the picture.</param>
    public void Begin(int total)
    {
        float crowd = Math.Clamp((float)(total - Crowded) / (Packed - Crowded), 0, 1);
        _fineBudget = (int)float.Lerp(Crowded, 1500, crowd);
        _coarseBudget = (int)float.Lerp(Packed, 4000, crowd);
        _linedBudget = (int)float.Lerp(Crowded, 2000, crowd);
        _triangles = 0;
    }

    public MeshData Choose(MeshData mesh)
    {
        if (_triangles > _fineBudget) mesh = mesh.Coarse;
        if (_triangles > _coarseBudget) mesh = mesh.Coarse;
        _triangles += mesh.Corners.Length / 3;
        return mesh;
    }

    /// <summary>Every fourth splinter will do where there is no room for outlines.</summary>
    public ReadOnlySpan<Particle> Choose(ReadOnlySpan<Particle> splinters) => HasLines ? splinters : splinters[..((splinters.Length + 3) / 4)];
}
