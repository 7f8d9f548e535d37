namespace Drellix.Game.Battle.Bosses;

/// <summary>Draws wagons behind its own object, along the way that it has taken.</summary>
public sealed class WagonCoupling : Component
{
    /// <summary>World units from one remembered place to the next.</summary>
    const float Stride = 0.3f;

    [Setting("One behind the other, each where it stands at first.", Required = true)] Transform[] _wagons = [];
    [Setting("World units from the middle of one to that of the next.")] float _distance = 4;

    /// <summary>The newest place comes last.</summary>
    readonly List<Vector2> _way = [];

    Vector2 Here => Transform.Position.Flat();

    /// <summary>Puts them behind it in a straight line, however it got here.</summary>
    /// <param name="ahead">Where it looks.</param>
    public void LineUp(Vector2 ahead)
    {
        _way.Clear();
        _way.Add(Here - ahead * (_distance * (_wagons.Length + 1)));
        _way.Add(Here);
        Draw();
    }

    protected override void OnStarted()
    {
        _way.AddRange(_wagons.Reverse().Select(static wagon => wagon.Position.Flat()));
        _way.Add(Here);
        // However close they stand at first, the last one has a place.
        _way.Insert(0, 2 * _way[0] - _way[1]);
    }

    protected override void OnStep()
    {
        if (Vector2.Distance(Here, _way[^1]) >= Stride) _way.Add(Here);
    }

    protected override void OnFrame() => Draw();

    void Draw()
    {
        var (from, ahead) = (Here, Here);
        float left = _distance;
        int wagon = 0;
        for (int i = _way.Count - 1; i >= 0; i--)
        {
            for (float length = Vector2.Distance(from, _way[i]); length >= left; length = Vector2.Distance(from, _way[i]))
            {
                from = Vectors.Toward(from, _way[i], left);
                _wagons[wagon].Place(from.At(0), Heading.OfUnit((ahead - from).At(0)));
                ahead = from;
                left = _distance;
                if (++wagon < _wagons.Length) continue;
                _way.RemoveRange(0, i);
                return;
            }
            left -= Vector2.Distance(from, _way[i]);
            from = _way[i];
        }
    }
}
