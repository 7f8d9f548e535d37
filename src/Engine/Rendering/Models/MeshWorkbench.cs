namespace Drellix.Engine.Rendering.Models;

/// <summary>
/// The lists that a mesh is put together in. Many first appear in the middle of a battle, so all meshes of a library are built in the
/// same ones, one after the other, and leave no garbage there.
/// </summary>
sealed class MeshWorkbench
{
    public readonly List<Triangle> Triangles = [];
    public readonly List<(int First, bool HasDents)> Solids = [];
    public readonly List<MeshVertex> Vertices = [];
    public readonly Dictionary<MeshVertex, int> Numbers = [];
    public readonly Dictionary<PlaceKey, int> FirstAt = [];
    public readonly Dictionary<PlaceKey, Vector3> Outward = [];
    public readonly HashSet<(PlaceKey Place, PlaceKey Normal)> Sides = [];
    public readonly HashSet<PlaceKey> Places = [];
    public readonly List<Vector3> SolidCorners = [];
    public readonly List<(int End, bool IsFace)> SolidParts = [];

    public void Clear()
    {
        Triangles.Clear();
        Solids.Clear();
        Vertices.Clear();
        Numbers.Clear();
        FirstAt.Clear();
        Outward.Clear();
        Sides.Clear();
        Places.Clear();
        SolidCorners.Clear();
        SolidParts.Clear();
    }
}

readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C, Vector3 Normal, uint Colour);

/// <summary>A place to the five-hundredth of a unit: corners that meet there count as one.</summary>
readonly record struct PlaceKey(int X, int Y, int Z)
{
    public static PlaceKey Of(Vector3 point) => new((int)MathF.Round(point.X * 500), (int)MathF.Round(point.Y * 500), (int)MathF.Round(point.Z * 500));
}
