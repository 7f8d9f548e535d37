namespace Drellix.Game.UI.Shared;

/// <summary>Makes a window as high as the rows of its list or the text in it ask, at most as high as it was made.</summary>
public sealed class HugsList : Component
{
    [Setting] Scroll _list;
    [Setting("Least height of all rows together, in canvas units.")] float _least;

    UIRect _plate = null!;
    Vector2 _most;
    float _mostRows;

    protected override void OnCreated()
    {
        _plate = (UIRect)Transform;
        (_most, _mostRows) = (_plate.Size, _list.Rect.Size.Y);
    }

    protected override void OnLate()
    {
        float asked = _list is RecyclingList list ? list.StartOf(list.Count) : _list.Content?.Size.Y ?? 0;
        float rows = Math.Clamp(asked, _least, _mostRows);
        _list.Rect.Size = _list.Rect.Size with { Y = rows };
        _plate.Size = _most with { Y = _most.Y - _mostRows + rows };
    }
}
