using System.Runtime.InteropServices;

namespace Drellix.Engine.Rendering.Models;

/// <summary>The solids of a mesh as bare corners. The shadow of each is the outline around the shadows of its corners.</summary>
public sealed class MeshSolids
{
    readonly List<Vector3> _corners = [];
    readonly List<(int End, bool IsFace)> _parts = [];

    public ReadOnlySpan<Vector3> Corners => CollectionsMarshal.AsSpan(_corners);

    /// <summary>Where the corners of each part end. A solid with dents comes as its faces, which count only where the light meets them.</summary>
    public ReadOnlySpan<(int End, bool IsFace)> Parts => CollectionsMarshal.AsSpan(_parts);

    internal void Add(ReadOnlySpan<Vector3> corners, bool isFace)
    {
        _corners.AddRange(corners);
        _parts.Add((_corners.Count, isFace));
    }
}
