namespace Drellix.Engine.Physics.Contacts;

/// <summary>Finds all pairs that touch and of which one side moved.</summary>
sealed class PairSearch(CellGrid grid, Caster caster)
{
    readonly CastHit[] _hits = new CastHit[16];
    readonly List<Collider> _again = [];

    public void Run(List<Collider> moved, FoundPairs found)
    {
        foreach (var collider in moved)
        {
            if (!collider.IsIn || !collider.HasShape) continue;
            if (collider.IsShot) FindAlongWay(collider, found);
            else FindHere(collider, found);
        }
    }

    /// <summary>
    /// The next step tests those once more that may have come to rest too early: solids that could not be pushed apart in one step, and
    /// shots that touched something on their way and may be past it.
    /// </summary>
    public void LookAgain(PhysicsSpace space)
    {
        foreach (var collider in _again) space.Touch(collider);
        _again.Clear();
    }

    void FindHere(Collider collider, FoundPairs found)
    {
        int mask = collider.Touched;
        var cells = collider.Cells;
        for (int row = cells.Bottom; row <= cells.Top; row++)
        {
            for (int column = cells.Left; column <= cells.Right; column++)
            {
                foreach (ref readonly var entry in grid.At(column, row, mask))
                {
                    if ((entry.Bit & mask) == 0) continue;
                    var other = entry.Collider;
                    // Of two that moved the older one tests, but shots always test their own way.
                    if (other.IsMoved && (other.IsShot || other.Number <= collider.Number)) continue;
                    if (!collider.Extent.Meets(other.Extent) || !CanTouch(collider, other)) continue;
                    // Of several common cells only the first one counts.
                    if (column != Math.Max(cells.Left, other.Cells.Left) || row != Math.Max(cells.Bottom, other.Cells.Bottom)) continue;
                    Test(collider, other, found);
                }
            }
        }
    }

    void Test(Collider collider, Collider other, FoundPairs found)
    {
        bool isSolid = !collider.Trigger && !other.Trigger;
        float gap = collider.GapTo(other, out var normal);
        if (gap > (isSolid ? PhysicsSpace.Skin : 0)) return;
        found.Add(Pair.Of(collider, other, normal) with { IsWeak = isSolid && gap > -1e-4f });
        if (isSolid && (collider.IsPushed || other.IsPushed) && -gap > Pushing.Least(collider, other) + 1e-3f) _again.Add(collider);
    }

    void FindAlongWay(Collider shot, FoundPairs found)
    {
        ref var shape = ref shot.Pieces[0];
        var here = shape.Middle;
        var way = shot.Last.Life == shot.Life ? here - shot.Last.Middle : default;
        shot.Last = (here, shot.Life);
        shape.Shift(-way);
        int count = caster.Cast(shape, way, shot.Touched, _hits, triggers: true);
        shape.Shift(way);
        shape.Middle = here;
        if (count == 0) return;
        if (way != default) _again.Add(shot);
        float length = way.Length();
        foreach (ref var hit in _hits.AsSpan(0, count))
        {
            if (!CanTouch(shot, hit.Collider)) continue;
            found.Add(Pair.Of(shot, hit.Collider, hit.Normal) with { Moment = length > 0 ? hit.Distance / length : 0 });
        }
        // A level that is over would stay in the memory with whatever was hit last.
        Array.Clear(_hits, 0, count);
    }

    static bool CanTouch(Collider a, Collider b) =>
        a.Body is null && b.Body is null ? (a.Trigger || b.Trigger) && a.Object != b.Object : a.Body != b.Body;
}
