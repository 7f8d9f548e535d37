namespace Drellix.Game.UI.Social;

/// <summary>The seats around the fire: one for each of the first friends, the others are free.</summary>
public sealed class CampSeats : Component
{
    [Setting("Figures by the numbers of their faces; the first one stands for pictures without a face.", Required = true)] SceneObject[] _figures = [];
    [Setting("In the order in which they are taken.")] CampSeat[] _seats = [];

    /// <param name="faces">Numbers of the faces that the friends have chosen.</param>
    public void Show(IReadOnlyList<int> faces)
    {
        for (int i = 0; i < _seats.Length; i++)
            _seats[i].Show(i >= faces.Count ? null : faces[i] >= 0 && faces[i] < _figures.Length ? _figures[faces[i]] : _figures[0]);
    }
}

/// <summary>A seat by the fire.</summary>
public sealed class CampSeat : Component
{
    [Setting("Shown while nobody sits here.")] SceneObject _free;
    [Setting("Shown below who sits here.")] SceneObject _taken;

    SceneObject? _figure, _sitting;

    /// <param name="figure">Template of who sits here.</param>
    public void Show(SceneObject? figure)
    {
        _free.SetActive(figure is null);
        _taken.SetActive(figure is not null);
        if (_figure == figure) return;
        _sitting?.Destroy();
        _figure = figure;
        _sitting = figure is null ? null : World.Content.Make(figure, _taken.Transform);
    }
}
