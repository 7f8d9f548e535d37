namespace Drellix.Engine.Paths;

/// <summary>Finds the agents around a place, so that each can walk round the others.</summary>
sealed class Neighbours
{
    const int Buckets = 1024;

    /// <summary>In world units; no two agents further apart heed each other.</summary>
    const float Side = 2;

    /// <summary>Agents leave this much room between them where they can.</summary>
    const float Room = 0.25f;

    readonly int[] _first = new int[Buckets];
    int[] _next = new int[64];
    List<PathAgent> _agents = [];

    public void Gather(List<PathAgent> agents)
    {
        _agents = agents;
        if (_next.Length < agents.Count) _next = new int[Math.Max(agents.Count, _next.Length * 2)];
        Array.Fill(_first, -1);
        for (int i = 0; i < agents.Count; i++)
        {
            var (column, row) = Place(agents[i].Spot);
            ref int first = ref _first[Bucket(column, row)];
            (_next[i], first) = (first, i);
        }
    }

    /// <summary>How strongly to turn aside: above 0 to the left, below to the right, at most 1.</summary>
    /// <param name="apart">Away from those that already stand in the agent, at most 1 long.</param>
    public float Aside(PathAgent agent, Vector2 direction, out Vector2 apart)
    {
        float aside = 0;
        apart = default;
        var (column, row) = Place(agent.Spot);
        for (int y = row - 1; y <= row + 1; y++)
        {
            for (int x = column - 1; x <= column + 1; x++)
            {
                for (int i = _first[Bucket(x, y)]; i >= 0; i = _next[i])
                {
                    var other = _agents[i];
                    if (other == agent) continue;
                    var way = other.Spot - agent.Spot;
                    float reach = agent.Radius + other.Radius + Room, distance = way.Length();
                    if (distance >= reach) continue;
                    float touch = agent.Radius + other.Radius;
                    if (distance > 0 && distance < touch) apart -= way / distance * (1 - distance / touch);
                    if (Vector2.Dot(way, direction) <= 0) continue;
                    float side = direction.X * way.Y - direction.Y * way.X;
                    aside += (side > 0 ? -1 : 1) * (1 - distance / reach);
                }
            }
        }
        if (apart.LengthSquared() > 1) apart = Vector2.Normalize(apart);
        return Math.Clamp(aside, -1, 1);
    }

    static (int Column, int Row) Place(Vector2 spot) => ((int)MathF.Floor(spot.X / Side), (int)MathF.Floor(spot.Y / Side));

    static int Bucket(int column, int row) => (column & 15) + (row & 63) * 16;
}
