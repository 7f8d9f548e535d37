namespace Drellix.Engine.Rendering.Models;

/// <summary>The solids of a mesh as bare corners. The shadow of each is the outline around the shadows of its corners.</summary>
public sealed class MeshSolids(Vector3[] corners, (int End, bool IsFace)[] parts)
{
    public ReadOnlySpan<Vector3> Corners => corners;

    /// <summary>Where the corners of each part end. A solid with dents comes as its faces, which count only where the light meets them.</summary>
    public ReadOnlySpan<(int End, bool IsFace)> Parts => parts;
}
