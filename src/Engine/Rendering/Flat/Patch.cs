/*
 * Keeps a triangle surface in the object's space together with a sphere around it, which Set works
 * out once and Bounds carries into the world at each call.
 */
namespace Drellix.Engine.Rendering.Flat;

/// <summary>A surface of one colour whose corners code sets: rings of sight, cones, fields.</summary>
public sealed class Patch : FlatVisual
{
    Vector3[] _corners = [];
    int[] _triangles = [];
    Sphere _around;

    /// <summary>In the object's own space.</summary>
    public ReadOnlySpan<Vector3> Corners => _corners;

    /// <summary>Numbers of corners, three a triangle.</summary>
    public ReadOnlySpan<int> Triangles => _triangles;

    public void Set(ReadOnlySpan<Vector3> corners, ReadOnlySpan<int> triangles)
    {
        // Checked before anything is stored, so a bad number throws and leaves the former surface
        // whole. The cast turns negative numbers into huge ones, which fail as well.
        foreach (int corner in triangles) ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)corner, (uint)corners.Length, nameof(triangles));
        (_corners, _triangles) = (corners.ToArray(), triangles.ToArray());
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var corner in corners) (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
        _around = corners.IsEmpty ? default : new Sphere((low + high) / 2, Vector3.Distance(low, high) / 2);
    }

    /// <summary>
    /// The larger of the x and y scales stretches the radius; z scale does not count.
    /// </summary>
    public override Sphere Bounds =>
        new(Transform.ToWorld(_around.Centre), _around.Radius * MathF.Max(MathF.Abs(Transform.Scale.X), MathF.Abs(Transform.Scale.Y)));

    protected override void Join(Scenery scenery) => scenery.Patches.Add(this);

    protected override void Leave(Scenery scenery) => scenery.Patches.Remove(this);
}
