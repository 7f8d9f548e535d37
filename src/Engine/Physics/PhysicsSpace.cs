using Drellix.Engine.Physics.Contacts;
using Drellix.Engine.Physics.Shapes;

namespace Drellix.Engine.Physics;

/// <summary>
/// All colliders of a world, on the map: depth does not count. Queries see every transform as it is now, allocate nothing,
/// take a mask of layers and give the nearest hits first, one for each collider. Where all lie at the start, they come by age.
/// </summary>
public sealed class PhysicsSpace
{
    /// <summary>Solids this near go on touching, so that what was pushed out keeps its contact.</summary>
    internal const float Skin = 0.01f;

    const float LongestCast = 1000;

    readonly CellGrid _grid = new();
    readonly Caster _caster;
    readonly Pushing _pushing;
    readonly PairSearch _search;
    readonly ContactBook _contacts = new();
    readonly List<Collider> _stale = [], _moved = [];
    readonly Convex _box = new(4);
    readonly CastHit[] _ahead = new CastHit[8];
    int _lastNumber;

    internal PhysicsSpace(Loop loop)
    {
        _caster = new Caster(_grid);
        _pushing = new Pushing(this, _grid);
        _search = new PairSearch(_grid, _caster);
        loop.During(StepPhase.Bodies, Step);
        loop.During(StepPhase.Contacts, _contacts.Deliver);
    }

    internal List<Body> Movers { get; } = [];

    /// <summary>The first thing that a ray meets. One of length 0 meets nothing.</summary>
    /// <param name="direction">Of any length.</param>
    /// <param name="triggers">Off for tests of sight.</param>
    public bool Ray(Vector2 from, Vector2 direction, float length, int mask, out CastHit hit, bool triggers = true)
    {
        hit = default;
        return Ray(from, direction, length, mask, new Span<CastHit>(ref hit), triggers) > 0;
    }

    /// <returns>The number of hits written.</returns>
    public int Ray(Vector2 from, Vector2 direction, float length, int mask, Span<CastHit> hits, bool triggers = true)
    {
        var way = Way(direction, length);
        return way == Vector2.Zero ? 0 : Cast(Circle(from, 0), way, mask, hits, triggers);
    }

    public bool CircleCast(Vector2 centre, float radius, Vector2 direction, float length, int mask, out CastHit hit, bool triggers = true)
    {
        hit = default;
        return CircleCast(centre, radius, direction, length, mask, new Span<CastHit>(ref hit), triggers) > 0;
    }

    public int CircleCast(Vector2 centre, float radius, Vector2 direction, float length, int mask, Span<CastHit> hits, bool triggers = true) =>
        Cast(Circle(centre, radius), Way(direction, length), mask, hits, triggers);

    /// <param name="angle">Degrees, counter-clockwise.</param>
    public bool BoxCast(Vector2 centre, Vector2 size, float angle, Vector2 direction, float length, int mask, out CastHit hit, bool triggers = true)
    {
        hit = default;
        return BoxCast(centre, size, angle, direction, length, mask, new Span<CastHit>(ref hit), triggers) > 0;
    }

    public int BoxCast(Vector2 centre, Vector2 size, float angle, Vector2 direction, float length, int mask, Span<CastHit> hits, bool triggers = true) =>
        Cast(Box(centre, size, angle), Way(direction, length), mask, hits, triggers);

    /// <summary>Where more lie in the circle than there is room for, the nearest count.</summary>
    public int CircleOverlap(Vector2 centre, float radius, int mask, Span<CastHit> hits, bool triggers = true) =>
        Cast(Circle(centre, radius), Vector2.Zero, mask, hits, triggers);

    internal int NextNumber() => ++_lastNumber;

    /// <summary>Notes, once, that a collider changed.</summary>
    internal void Touch(Collider collider)
    {
        if (!collider.IsStale)
        {
            collider.IsStale = true;
            _stale.Add(collider);
        }
        if (!collider.IsMoved)
        {
            collider.IsMoved = true;
            _moved.Add(collider);
        }
    }

    /// <summary>Brings the grid up to date with all that was written.</summary>
    internal void Refresh()
    {
        for (int i = 0; i < _stale.Count; i++)
        {
            var collider = _stale[i];
            if (collider.IsIn) collider.Place();
            collider.IsStale = false;
            _grid.List(collider);
        }
        _stale.Clear();
    }

    /// <summary>The part of a long way that a body can go before something solid stops it.</summary>
    internal Vector2 Held(Body body, Vector2 way)
    {
        Refresh();
        float length = way.Length(), free = length;
        foreach (var collider in body.Colliders)
        {
            if (collider.Trigger || !collider.IsIn || !collider.HasShape || collider.Pieces.Length > 1) continue;
            var size = collider.Extent.Max - collider.Extent.Min;
            if (length <= MathF.Min(size.X, size.Y) / 2) continue;
            int count = _caster.Cast(collider.Pieces[0], way, collider.Touched, _ahead, triggers: false);
            for (int i = 0; i < count; i++)
            {
                if (_ahead[i].Collider.Body == body || Vector2.Dot(_ahead[i].Normal, way) >= 0) continue;
                // A little further, so that the step pushes the body out and notes the contact.
                free = MathF.Min(free, _ahead[i].Distance + Skin);
                break;
            }
            Array.Clear(_ahead, 0, count);
        }
        return free < length ? way * (free / length) : way;
    }

    void Step()
    {
        for (int i = 0; i < Movers.Count; i++) Movers[i].Move();
        Movers.Clear();
        Refresh();
        var found = _contacts.Found;
        found.Clear();
        _pushing.Run(_moved, found);
        _search.Run(_moved, found);
        _contacts.Compare();
        foreach (var collider in _moved) collider.IsMoved = false;
        _moved.Clear();
        _search.LookAgain(this);
    }

    int Cast(in Convex shape, Vector2 way, int mask, Span<CastHit> hits, bool triggers)
    {
        Refresh();
        int count = _caster.Cast(shape, way, mask, hits, triggers);
        foreach (ref var hit in hits[..count]) hit = hit with { Point = hit.Collider.NearestTo(hit.Point), Distance = MathF.Max(0, hit.Distance) };
        return count;
    }

    static Vector2 Way(Vector2 direction, float length) => direction.Normal() * MathF.Min(length, LongestCast);

    static Convex Circle(Vector2 centre, float radius) => new(0) { Middle = centre, Radius = radius };

    Convex Box(Vector2 centre, Vector2 size, float angle)
    {
        Vector2 right = Angles.DirectionFromRight(angle) * (size.X / 2), up = Angles.DirectionFromUp(angle) * (size.Y / 2);
        (_box.Points[0], _box.Points[1]) = (centre - right - up, centre + right - up);
        (_box.Points[2], _box.Points[3]) = (centre + right + up, centre - right + up);
        var box = _box;
        box.Complete();
        return box;
    }
}
