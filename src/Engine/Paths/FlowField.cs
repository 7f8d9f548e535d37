namespace Drellix.Engine.Paths;

/// <summary>The shortest ways from everywhere to one goal. All units with this goal share it.</summary>
sealed class FlowField(bool[] blocked, int width)
{
    const int Straight = 10, Diagonal = 14;

    readonly int[] _costs = new int[blocked.Length];
    readonly bool[] _isQueued = new bool[blocked.Length];
    readonly (int Way, int Cost, int Beside, int Above)[] _steps =
    [
        (1, Straight, 1, 1), (-1, Straight, -1, -1), (width, Straight, width, width), (-width, Straight, -width, -width),
        (width + 1, Diagonal, 1, width), (width - 1, Diagonal, -1, width), (-width + 1, Diagonal, 1, -width), (-width - 1, Diagonal, -1, -width),
    ];

    /// <summary>-1 while the field is empty.</summary>
    public int Goal { get; private set; } = -1;

    public long LastUse { get; set; }

    public void Forget() => (Goal, LastUse) = (-1, 0);

    /// <summary>Works out the cost of each node.</summary>
    /// <param name="queue">Room for all nodes.</param>
    public void Flood(int goal, int[] queue)
    {
        Goal = goal;
        Array.Fill(_costs, int.MaxValue);
        _costs[goal] = 0;
        queue[0] = goal;
        int read = 0, write = 1, waiting = 1;
        for (; waiting > 0; waiting--)
        {
            int node = queue[read];
            read = read + 1 == queue.Length ? 0 : read + 1;
            _isQueued[node] = false;
            foreach (var (way, cost, beside, above) in _steps)
            {
                int next = node + way, total = _costs[node] + cost;
                if (blocked[next] || total >= _costs[next] || blocked[node + beside] || blocked[node + above]) continue;
                _costs[next] = total;
                if (_isQueued[next]) continue;
                _isQueued[next] = true;
                queue[write] = next;
                write = write + 1 == queue.Length ? 0 : write + 1;
                waiting++;
            }
        }
    }

    /// <summary>The next node on the way, the same one at the goal or without a way.</summary>
    public int Next(int node)
    {
        int best = node, least = _costs[node];
        foreach (var (way, cost, beside, above) in _steps)
        {
            int next = node + way;
            if (blocked[next] || blocked[node + beside] || blocked[node + above] || _costs[next] >= least) continue;
            (best, least) = (next, _costs[next]);
        }
        return best;
    }
}
