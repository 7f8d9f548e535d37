namespace Drellix.Engine.Paths;

/// <summary>
/// The free and blocked nodes of a grid, row by row, with a blocked border around them. Everything that many units ask for
/// each step is worked out beforehand.
/// </summary>
sealed class NodeMap
{
    /// <summary>A unit between two walls touches both; nodes beside a wall stay free.</summary>
    const float CheckedShare = 0.45f;

    const int FieldCount = 24, NewFieldsPerStep = 4;

    /// <summary>Goals this near to each other, in nodes, share a field if one sees the other.</summary>
    const int SharedGoals = 4;

    /// <summary>World units of water that a hull needs on all sides.</summary>
    const float Draught = 0.9f;

    const int Solid = (1 << Layers.Obstacle) | (1 << Layers.Construct) | (1 << Layers.HighBlock);

    readonly int _columns, _rows, _width;
    readonly bool _isAfloat;
    readonly bool[] _blocked;
    readonly int[] _nearestFree, _nearestBlocked, _areas, _queue;
    readonly FlowField[] _fields;
    readonly CastHit[] _hit = new CastHit[1];
    int _newFields;
    long _uses;

    /// <param name="isAfloat">Water is free, and all land blocked.</param>
    public NodeMap(Vector2 corner, Vector2 size, float side, bool isAfloat = false)
    {
        (Corner, Size, Side, _isAfloat) = (corner, size, side, isAfloat);
        _columns = Math.Max(1, (int)MathF.Ceiling(size.X / side - 1e-3f));
        _rows = Math.Max(1, (int)MathF.Ceiling(size.Y / side - 1e-3f));
        _width = _columns + 2;
        int count = _width * (_rows + 2);
        _blocked = new bool[count];
        Array.Fill(_blocked, true);
        (_nearestFree, _nearestBlocked, _areas, _queue) = (new int[count], new int[count], new int[count], new int[count]);
        _fields = [.. Enumerable.Range(0, FieldCount).Select(_ => new FlowField(_blocked, _width))];
    }

    public Vector2 Corner { get; }

    public Vector2 Size { get; }

    public float Side { get; }

    public void BeginStep() => _newFields = 0;

    /// <summary>Looks at the colliders again. <see cref="Complete"/> must follow when it gives true: some node has changed.</summary>
    public bool Check(PhysicsSpace physics, int layers, Vector2 min, Vector2 max)
    {
        var (left, bottom) = Place(min);
        var (right, top) = Place(max);
        bool isChanged = false;
        for (int row = bottom; row <= top; row++)
        {
            for (int column = left; column <= right; column++)
            {
                int node = row * _width + column;
                bool isBlocked = _isAfloat ? !IsWater(physics, Middle(node)) : Touches(physics, Middle(node), layers);
                isChanged |= _blocked[node] != isBlocked;
                _blocked[node] = isBlocked;
            }
        }
        _hit[0] = default;
        return isChanged;
    }

    bool Touches(PhysicsSpace physics, Vector2 place, int layers) => physics.CircleOverlap(place, Side * CheckedShare, layers, _hit) > 0;

    bool IsWater(PhysicsSpace physics, Vector2 middle)
    {
        var (x, y) = (Vector2.UnitX * Draught, Vector2.UnitY * Draught);
        return IsWet(physics, middle + x) && IsWet(physics, middle - x) && IsWet(physics, middle + y) && IsWet(physics, middle - y)
            && !Touches(physics, middle, Solid);
    }

    bool IsWet(PhysicsSpace physics, Vector2 place) => physics.CircleOverlap(place, 0.05f, 1 << Layers.Water, _hit) > 0;

    public void Complete()
    {
        Spread(_nearestFree, isFree: true);
        Spread(_nearestBlocked, isFree: false);
        FindAreas();
        foreach (var field in _fields) field.Forget();
    }

    public Vector2 Middle(int node) => Corner + new Vector2(node % _width - 0.5f, node / _width - 0.5f) * Side;

    /// <summary>The node's point that is nearest to another one.</summary>
    public Vector2 ClosestOn(int node, Vector2 point)
    {
        var (middle, half) = (Middle(node), new Vector2(Side / 2));
        return Vector2.Clamp(point, middle - half, middle + half);
    }

    /// <summary>The node of a point, or the nearest one of the grid.</summary>
    public int NodeAt(Vector2 point)
    {
        var (column, row) = Place(point);
        return row * _width + column;
    }

    public bool IsFree(Vector2 point) => !_blocked[NodeAt(point)];

    /// <summary>-1 when the grid has no such node.</summary>
    public int Nearest(Vector2 point, bool isFree) => (isFree ? _nearestFree : _nearestBlocked)[NodeAt(point)];

    /// <summary>The node nearest to a goal that can be reached from a free node.</summary>
    public int NearestReachable(Vector2 goal, int from)
    {
        int node = Nearest(goal, isFree: true);
        if (node < 0 || _areas[node] == _areas[from]) return node;
        float best = float.MaxValue;
        for (int each = 0; each < _areas.Length; each++)
        {
            if (_areas[each] != _areas[from]) continue;
            float distance = Vector2.DistanceSquared(Middle(each), goal);
            if (distance < best) (best, node) = (distance, each);
        }
        return node;
    }

    /// <summary>True when all nodes that a straight line touches are free.</summary>
    public bool HasLine(Vector2 from, Vector2 to)
    {
        Vector2 start = (from - Corner) / Side + Vector2.One, end = (to - Corner) / Side + Vector2.One, way = end - start;
        int column = (int)MathF.Floor(start.X), row = (int)MathF.Floor(start.Y), lastColumn = (int)MathF.Floor(end.X), lastRow = (int)MathF.Floor(end.Y);
        if (!IsInside(column, row) || !IsInside(lastColumn, lastRow)) return false;
        int right = Math.Sign(way.X), up = Math.Sign(way.Y);
        float perColumn = right == 0 ? float.MaxValue : 1 / MathF.Abs(way.X), perRow = up == 0 ? float.MaxValue : 1 / MathF.Abs(way.Y);
        float nextColumn = right == 0 ? float.MaxValue : (right > 0 ? column + 1 - start.X : start.X - column) * perColumn;
        float nextRow = up == 0 ? float.MaxValue : (up > 0 ? row + 1 - start.Y : start.Y - row) * perRow;
        int node = row * _width + column;
        if (_blocked[node]) return false;
        for (int left = Math.Abs(lastColumn - column) + Math.Abs(lastRow - row); left > 0; left--)
        {
            // Through a corner both neighbours must be free, or the unit would scrape a wall.
            if (MathF.Abs(nextColumn - nextRow) < 1e-4f && (_blocked[node + right] || _blocked[node + up * _width])) return false;
            if (nextColumn < nextRow)
            {
                nextColumn += perColumn;
                node += right;
            }
            else
            {
                nextRow += perRow;
                node += up * _width;
            }
            if (_blocked[node]) return false;
        }
        return true;
    }

    /// <summary>The ways to a goal or to one close by. Null when this step has worked out enough new ones.</summary>
    public FlowField? FieldTo(int goal)
    {
        var oldest = _fields[0];
        foreach (var field in _fields)
        {
            if (field.Goal >= 0 && IsShared(field.Goal, goal)) return Use(field);
            if (field.LastUse < oldest.LastUse) oldest = field;
        }
        if (_newFields == NewFieldsPerStep) return null;
        _newFields++;
        oldest.Flood(goal, _queue);
        return Use(oldest);
    }

    FlowField Use(FlowField field)
    {
        field.LastUse = ++_uses;
        return field;
    }

    bool IsShared(int known, int goal)
    {
        if (known == goal) return true;
        int across = Math.Abs(known % _width - goal % _width), along = Math.Abs(known / _width - goal / _width);
        return across <= SharedGoals && along <= SharedGoals && HasLine(Middle(known), Middle(goal));
    }

    bool IsInside(int column, int row) => column > 0 && row > 0 && column <= _columns && row <= _rows;

    (int Column, int Row) Place(Vector2 point)
    {
        var at = (point - Corner) / Side;
        return ((int)Math.Clamp(at.X + 1, 1, _columns), (int)Math.Clamp(at.Y + 1, 1, _rows));
    }

    /// <summary>Hands each node the nearest one of a kind: it passes from neighbour to neighbour, there and back.</summary>
    void Spread(int[] nearest, bool isFree)
    {
        Array.Fill(nearest, -1);
        for (int row = 1; row <= _rows; row++)
            for (int node = row * _width + 1; node <= row * _width + _columns; node++)
                if (_blocked[node] != isFree) nearest[node] = node;
        for (int pass = 0; pass < 2; pass++)
        {
            for (int row = 1; row <= _rows; row++)
                for (int column = 1; column <= _columns; column++) Ask(row * _width + column, -1);
            for (int row = _rows; row >= 1; row--)
                for (int column = _columns; column >= 1; column--) Ask(row * _width + column, 1);
        }

        void Ask(int node, int side)
        {
            if (nearest[node] == node) return;
            Take(node, nearest[node + side]);
            Take(node, nearest[node + side * _width]);
            Take(node, nearest[node + side * (_width - 1)]);
            Take(node, nearest[node + side * (_width + 1)]);
        }

        void Take(int node, int offer)
        {
            if (offer >= 0 && (nearest[node] < 0 || Apart(node, offer) < Apart(node, nearest[node]))) nearest[node] = offer;
        }

        int Apart(int a, int b)
        {
            int across = a % _width - b % _width, along = a / _width - b / _width;
            return across * across + along * along;
        }
    }

    /// <summary>Free nodes with a way between them get the same number, blocked ones 0.</summary>
    void FindAreas()
    {
        Array.Clear(_areas);
        int last = 0;
        for (int start = 0; start < _areas.Length; start++)
        {
            if (_blocked[start] || _areas[start] > 0) continue;
            _areas[start] = ++last;
            _queue[0] = start;
            for (int read = 0, write = 1; read < write; read++)
            {
                foreach (int step in (ReadOnlySpan<int>)[1, -1, _width, -_width])
                {
                    int next = _queue[read] + step;
                    if (_blocked[next] || _areas[next] > 0) continue;
                    _areas[next] = last;
                    _queue[write++] = next;
                }
            }
        }
    }
}
