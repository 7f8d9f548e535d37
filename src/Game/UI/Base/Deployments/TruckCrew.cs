namespace Drellix.Game.UI.Base;

/// <summary>A group of people side by side, with the faces of their photographs.</summary>
public sealed class TruckCrew : Component
{
    /// <summary>Between two people of usual size.</summary>
    const float Apart = 1.16f;

    [Setting("Room for all of them.")] float _width = 5.6f;
    [Setting("How large they become where there is room.")] float _most = 1.2f;

    readonly List<SceneObject> _people = [];

    /// <param name="photographs">Icons of the people.</param>
    public void Show(IEnumerable<string?> photographs)
    {
        foreach (var person in _people) person.Destroy();
        _people.Clear();
        foreach (string? photograph in photographs)
            if (photograph is not null && FigureOf(photograph) is { } figure) _people.Add(World.Content.Make(figure, Transform));
        float size = MathF.Min(_most, _width / _people.Count / Apart);
        for (int i = 0; i < _people.Count; i++)
        {
            _people[i].Transform.LocalPosition = new Vector3(((_people.Count - 1) / 2f - i) * Apart * size, 0, 0);
            _people[i].Transform.LocalScale = new Vector3(size);
        }
    }

    SceneObject? FigureOf(string photograph) => World.Content.Get<Icon>(photograph)?.Parts.OfType<IconPicture>().FirstOrDefault()?.Of;
}
