namespace Drellix.Engine.Paths;

/// <summary>
/// A smooth line through anchors: roads, rails, flights. The plain sampler is even in its parameter: each piece between two
/// anchors takes the same share, however long it is.
/// </summary>
[ContentName("Curve")]
public sealed class PathCurve : Component
{
    const int SamplesPerPiece = 16;

    Vector3[] _points = [];
    float[]? _distances;
    Vector3 _measuredScale;

    [Setting("The anchors, in the object's own space.")]
    public Vector3[] Points
    {
        get => _points;
        set => (_points, _distances) = (value, null);
    }

    [Setting("Leads from the last anchor back to the first.")]
    public bool Closed
    {
        get;
        set => (field, _distances) = (value, null);
    }

    /// <summary>The number of anchors.</summary>
    public int Count => _points.Length;

    /// <summary>An anchor, in the world.</summary>
    public Vector3 this[int index] => Transform.ToWorld(_points[index]);

    /// <summary>In world units.</summary>
    public float Length => Distances[^1];

    int Pieces => Closed && Count > 1 ? Count : Math.Max(0, Count - 1);

    /// <summary>The way covered at each sample, in the world.</summary>
    float[] Distances
    {
        get
        {
            if (_distances is not null && _measuredScale == Transform.Scale) return _distances;
            _distances = new float[Pieces * SamplesPerPiece + 1];
            _measuredScale = Transform.Scale;
            for (int i = 1; i < _distances.Length; i++)
                _distances[i] = _distances[i - 1] + Vector3.Distance(At((float)(i - 1) / (_distances.Length - 1)), At((float)i / (_distances.Length - 1)));
            return _distances;
        }
    }

    /// <summary>The place at a share from 0 to 1, in the world.</summary>
    public Vector3 At(float share)
    {
        var (piece, t) = PieceAt(share);
        if (piece < 0) return Count > 0 ? this[0] : Transform.Position;
        int next = (piece + 1) % Count;
        return Transform.ToWorld(Vectors.Bezier(_points[piece], _points[piece] + HandleOf(piece), _points[next] - HandleOf(next), _points[next], t));
    }

    /// <summary>The same, but each piece bends by its first anchor's handle only.</summary>
    public Vector3 AtQuadratic(float share)
    {
        var (piece, t) = PieceAt(share);
        if (piece < 0) return Count > 0 ? this[0] : Transform.Position;
        var (from, to, handle) = (_points[piece], _points[(piece + 1) % Count], HandleOf(piece));
        return Transform.ToWorld(handle == default ? Vector3.Lerp(from, to, t) : Vectors.Bezier(from, from + handle, to, t));
    }

    /// <summary>The share at which so much of the way is covered, for an even speed.</summary>
    public float ShareAt(float distance)
    {
        var distances = Distances;
        if (!(distance > 0)) return 0;
        if (distance >= distances[^1]) return 1;
        int after = Array.BinarySearch(distances, distance);
        if (after < 0) after = ~after;
        float length = distances[after] - distances[after - 1];
        return (after - 1 + (length > 0 ? (distance - distances[after - 1]) / length : 0)) / (distances.Length - 1);
    }

    (int Piece, float Share) PieceAt(float share)
    {
        float at = Math.Clamp(share, 0, 1) * Pieces;
        int piece = Math.Min((int)at, Pieces - 1);
        return (piece, at - piece);
    }

    /// <summary>From an anchor to the control point after it; the one before lies opposite.</summary>
    Vector3 HandleOf(int index)
    {
        int before = index - 1, after = index + 1;
        if (Closed) (before, after) = ((before + Count) % Count, after % Count);
        return (_points[Math.Min(after, Count - 1)] - _points[Math.Max(before, 0)]) / 6;
    }
}
