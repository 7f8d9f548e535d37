namespace Drellix.Game.UI.Base;

/// <summary>A group of people side by side, with the faces of their photographs. They breathe, and each hops once when he comes.</summary>
public sealed class TruckCrew : Component
{
    /// <summary>Between two people of usual size.</summary>
    const float Apart = 1.16f;

    /// <summary>How much they grow with a breath, and breaths a second.</summary>
    const float Breath = 0.012f, Pace = 0.4f;

    /// <summary>How high somebody hops who comes, as a share of his size, and seconds that it takes.</summary>
    const float Hop = 0.12f, HopTime = 0.22f;

    [Setting("Room for all of them.")] float _width = 5.6f;
    [Setting("How large they become where there is room.")] float _most = 1.2f;
    [Setting("Degrees by which they hang their heads.")] float _bow;

    readonly List<SceneObject> _people = [];

    float _size, _time;

    /// <param name="photographs">Icons of the people.</param>
    public void Show(IEnumerable<string?> photographs)
    {
        foreach (var person in _people) person.Destroy();
        _people.Clear();
        foreach (string? photograph in photographs)
            if (photograph is not null && FigureOf(photograph) is { } figure) _people.Add(World.Content.Make(figure, Transform));
        float size = MathF.Min(_most, _width / _people.Count / Apart);
        (_size, _time) = (size, 0);
        for (int i = 0; i < _people.Count; i++)
        {
            _people[i].Transform.LocalPosition = new Vector3(((_people.Count - 1) / 2f - i) * Apart * size, 0, 0);
            _people[i].Transform.LocalRotation = Rotations.FromEuler(_bow, 0, 0);
            _people[i].Transform.LocalScale = new Vector3(size);
        }
    }

    protected override void OnFrame()
    {
        _time += World.Time.RealDelta;
        float hop = _time < HopTime ? MathF.Sin(_time / HopTime * MathF.PI) * Hop * _size : 0;
        for (int i = 0; i < _people.Count; i++)
        {
            var person = _people[i].Transform;
            float breath = MathF.Sin((_time * Pace + i * 0.3f) * MathF.Tau) * Breath;
            person.LocalPosition = person.LocalPosition with { Y = hop };
            person.LocalScale = new Vector3(_size, _size * (1 + breath), _size);
        }
    }

    SceneObject? FigureOf(string photograph) => World.Content.Get<Icon>(photograph)?.Parts.OfType<IconPicture>().FirstOrDefault()?.Of;
}
