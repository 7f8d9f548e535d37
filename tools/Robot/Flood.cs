/*
 * Spreads over a grid from a start, nearest cell first as in Dijkstra's search, and keeps the
 * shortest way to each cell reached. From must run before To, which only looks up the latest
 * spread.
 */
using Drellix.Engine.Paths;

namespace Drellix.Robot;

/// <summary>How far it is to everywhere, round all obstacles.</summary>
sealed class Flood
{
    /// <summary>World units: a step, and how far it looks.</summary>
    const float Side = 2, Farthest = 150;

    static readonly (int X, int Y)[] _around = [(1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (1, -1), (-1, 1), (-1, -1)];

    readonly PriorityQueue<(int X, int Y), float> _next = new();
    readonly Dictionary<(int X, int Y), float> _ways = [];
    readonly Func<Vector3, bool> _isFree;

    public Flood()
    {
        var agent = new SceneObject("Flood", LevelManager.Instance.Transform) { Layer = Layers.Inert }.Add<PathAgent>();
        // The agent only lends its test for free ground, so it is kept from moving or turning.
        agent.MovesObject = agent.TurnsObject = agent.CanMove = false;
        _isFree = agent.IsFree;
    }

    public void From(Vector2 place)
    {
        _ways.Clear();
        _next.Clear();
        _next.Enqueue(CellOf(place), 0);
        while (_next.TryDequeue(out var cell, out float way))
        {
            // A cell may be queued several times; its shortest way comes out first and later ones
            // are dropped. The limit ends the spread on open ground.
            if (way > Farthest || !_ways.TryAdd(cell, way)) continue;
            foreach (var (x, y) in _around)
            {
                var next = (cell.X + x, cell.Y + y);
                if (!_ways.ContainsKey(next) && _isFree(new Vector3(next.Item1 * Side, next.Item2 * Side, 0)))
                    _next.Enqueue(next, way + Side * (x != 0 && y != 0 ? 1.41f : 1));
            }
        }
    }

    /// <summary>World units; without end where no way leads.</summary>
    public float To(Vector2 place) => _ways.GetValueOrDefault(CellOf(place), float.PositiveInfinity);

    /// <summary>
    /// Rounds to the nearest cell middle: 3.2 gives cell 2, at 4 units.
    /// </summary>
    static (int X, int Y) CellOf(Vector2 place) => ((int)MathF.Round(place.X / Side), (int)MathF.Round(place.Y / Side));
}
