/*
 * Fits its node to what one or two lists ask for. OnCreated records the sizes of the plate and the
 * lists as upper bounds, and OnLate shrinks the lists and takes the unused height off the plate.
 * It starts from the recorded sizes each time, so savings don't add up.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Makes a window as high as the rows of its lists or the text in it ask, at most as high as it was made.</summary>
public sealed class HugsList : Component
{
    [Setting] Scroll _list;
    [Setting("Another one above or below it.")] Scroll? _second;
    [Setting("Takes the room of the list while it is shown.")] UIRect? _instead;
    [Setting("Least height of all rows together, in canvas units.")] float _least;
    [Setting("A part of the plate that isn't always there; its height goes with it.")] UIRect? _part;

    UIRect _plate = null!;
    Vector2 _most;
    float _mostRows, _mostSecond;

    protected override void OnCreated()
    {
        _plate = (UIRect)Transform;
        (_most, _mostRows, _mostSecond) = (_plate.Size, _list.Rect.Size.Y, _second?.Rect.Size.Y ?? 0);
    }

    protected override void OnLate()
    {
        float rows = Fit(_list, _least, _mostRows);
        // With a plate of 800 and a list of 500, rows of 200 spare 300 and leave 500. If the
        // replacement is shown with a height of 120, it counts instead: 380 are spared and 420 are
        // left.
        float spared = _mostRows - (_instead is { Object.IsActive: true } other ? other.Size.Y : rows);
        if (_second is not null) spared += _mostSecond - Fit(_second, 0, _mostSecond);
        if (_part is { Object.IsActive: false }) spared += _part.Size.Y;
        _plate.Size = _most with { Y = _most.Y - spared };
    }

    static float Fit(Scroll scroll, float least, float most)
    {
        float asked = scroll is RecyclingList list ? list.StartOf(list.Count) : scroll.Content?.Size.Y ?? 0;
        // Math.Clamp throws if least is above most, so _least must not exceed the height that the
        // list was made with.
        float rows = Math.Clamp(asked, least, most);
        scroll.Rect.Size = scroll.Rect.Size with { Y = rows };
        return rows;
    }
}
