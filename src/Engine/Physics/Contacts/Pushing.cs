namespace Drellix.Engine.Physics.Contacts;

/// <summary>Moves pushed bodies out of solid colliders and notes whom they met.</summary>
sealed class Pushing(PhysicsSpace space, CellGrid grid)
{
    /// <summary>Shallower overlaps do not count.</summary>
    const float Slight = 1e-4f;

    /// <summary>Two pushed bodies may overlap so far, so that crowds come to rest.</summary>
    const float Soft = 0.01f;

    const int MostPushes = 8;

    /// <param name="moved">Grows while bodies push each other.</param>
    public void Run(List<Collider> moved, FoundPairs found)
    {
        for (int i = 0; i < moved.Count; i++)
        {
            var collider = moved[i];
            if (collider.Trigger || !collider.IsIn) continue;
            for (int push = 0; push < MostPushes && Deepest(collider, out var other, out var normal, out float depth); push++)
            {
                found.Add(Pair.Of(collider, other, normal));
                float share = !other.IsPushed ? 1 : collider.IsPushed ? 0.5f : 0;
                if (share > 0) collider.Body!.Push(normal * (depth * share));
                if (share < 1) other.Body!.Push(normal * (depth * (share - 1)));
                space.Refresh();
            }
        }
    }

    /// <summary>The overlap that is worth a push.</summary>
    public static float Least(Collider a, Collider b) => a.IsPushed && b.IsPushed ? Soft : Slight;

    /// <summary>The deepest overlap, of equal ones the nearest, so that movers do not catch on the seams of a wall.</summary>
    bool Deepest(Collider collider, [NotNullWhen(true)] out Collider? other, out Vector2 normal, out float depth)
    {
        (other, normal, depth) = (null, default, Slight);
        float distance = 0;
        int mask = collider.Touched & ~Layers.Shots;
        var cells = collider.Cells;
        for (int row = cells.Bottom; row <= cells.Top; row++)
        {
            for (int column = cells.Left; column <= cells.Right; column++)
            {
                foreach (ref readonly var entry in grid.At(column, row, mask))
                {
                    if (entry.IsTrigger || (entry.Bit & mask) == 0) continue;
                    var each = entry.Collider;
                    if (!(collider.IsPushed || each.IsPushed) || each.Body == collider.Body || !collider.Extent.Meets(each.Extent)) continue;
                    if (column != Math.Max(cells.Left, each.Cells.Left) || row != Math.Max(cells.Bottom, each.Cells.Bottom)) continue;
                    float overlap = -collider.GapTo(each, out var way);
                    if (overlap < Least(collider, each) || overlap < depth - 1e-3f) continue;
                    float apart = Vector2.DistanceSquared(collider.Extent.Min + collider.Extent.Max, each.Extent.Min + each.Extent.Max);
                    if (other is null || overlap > depth + 1e-3f || apart < distance) (other, normal, depth, distance) = (each, way, overlap, apart);
                }
            }
        }
        return other is not null;
    }
}
