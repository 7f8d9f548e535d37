namespace Drellix.Engine.UI.Lists;

/// <summary>
/// A list of any length that keeps only the rows in view. Rows may differ in length and in template; those that leave are
/// filled again for others.
/// </summary>
[ContentName("List"), Partner]
public sealed class RecyclingList : Scroll
{
    readonly record struct Jump(int Index, float ScrollerOffset, float CellOffset, Easing Ease, float Seconds, Action? Completed);

    readonly List<ListCell> _shown = [];
    readonly Dictionary<SceneObject, Stack<ListCell>> _spare = [];
    /// <summary>Where each row begins, and behind the last one where another would.</summary>
    float[] _starts = [0];
    int _count, _first, _last = -1;
    bool _isLoaded, _isFilling;
    Jump? _jump;

    /// <summary>Set it before the first load.</summary>
    public IListDelegate? Delegate { get; set; }

    public int Count => _count;

    /// <summary>Index of the first row in view; 0 for an empty list.</summary>
    public int StartIndex => _first;

    /// <summary>Index of the last row in view, -1 for an empty list.</summary>
    public int EndIndex => _last;

    /// <summary>The rows in view, from the first to the last.</summary>
    public IReadOnlyList<ListCell> Cells => _shown;

    bool IsDown => Axis != ScrollAxis.Horizontal;

    float ViewLength => IsDown ? Viewport.Height : Viewport.Width;

    float Length => MathF.Max(0, _starts[_count] - (_count > 0 ? Gap : 0));

    float At
    {
        get => IsDown ? Offset.Y : Offset.X;
        set => Offset = Along(value);
    }

    protected override Vector2 ContentSize => IsDown ? new Vector2(0, Length) : new Vector2(Length, 0);

    /// <summary>Asks the delegate for everything anew. In an active list the rows stand when this returns.</summary>
    /// <param name="position">Share of the way from the start, 0 to 1; left out, the list stays where it is.</param>
    public void ReloadData(float? position = null)
    {
        StopMoving();
        for (int i = _shown.Count - 1; i >= 0; i--) Put(_shown[i]);
        _shown.Clear();
        Measure();
        _isLoaded = Delegate is not null;
        float way = MathF.Max(0, Length - ViewLength);
        At = Math.Clamp(position is { } share ? share * way : At, 0, way);
        ShowRows();
    }

    /// <summary>Asks the rows in view to look at their data again.</summary>
    public void RefreshActiveCellViews()
    {
        for (int i = 0; i < _shown.Count; i++) Guard.Run(_shown[i], static cell => cell.Refresh());
    }

    /// <summary>A row of a template, one that went out of view when there is any.</summary>
    public ListCell? TakeCell(ListCell template)
    {
        var kind = template.Object;
        if (_spare.TryGetValue(kind, out var spare))
            while (spare.TryPop(out var used))
                if (used.IsAlive()) return used;
        if (World.Content.Make(kind, Content)?.Get<ListCell>() is not { } made) return null;
        made.Template = kind;
        return made;
    }

    /// <summary>
    /// Brings a row into view, with the space before it. The index is kept within the list; the count itself means the end. Asked before the first
    /// layout it works one frame later.
    /// </summary>
    /// <param name="scrollerOffset">Where in the view the row comes to, 0 at its start to 1 at its end.</param>
    /// <param name="cellOffset">Which point of the row comes there, 0 to 1.</param>
    public void JumpToDataIndex(int index, float scrollerOffset = 0, float cellOffset = 0,
        Easing? ease = null, float seconds = 0, Action? completed = null)
    {
        var jump = new Jump(index, scrollerOffset, cellOffset, ease ?? Ease.Linear, seconds, completed);
        if (!IsOn || !_isLoaded || ViewLength <= 0) _jump = jump;
        else Go(jump);
    }

    /// <summary>Where a row begins, from the start of the list.</summary>
    public float StartOf(int index) => _starts[Math.Clamp(index, 0, _count)];

    protected internal override void OnCreated()
    {
        var content = UIRect.Make("Content", Rect);
        content.Anchor = IsDown
            ? new Anchor(new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1))
            : new Anchor(Vector2.Zero, new Vector2(0, 1), new Vector2(0, 0.5f));
        content.SiblingIndex = 0;
        Content = content;
    }

    protected internal override void Arrange()
    {
        if (!_isLoaded && Delegate is not null) ReloadData();
        base.Arrange();
        ShowRows();
        if (_jump is not { } jump || !_isLoaded || ViewLength <= 0) return;
        _jump = null;
        Go(jump);
    }

    protected override void OnMoved() => ShowRows();

    protected override void PlaceContent()
    {
        if (Content is not { } content) return;
        var size = IsDown ? new Vector2(Viewport.Width, Length) : new Vector2(Length, Viewport.Height);
        if (content.Size != size)
        {
            content.TakeSize(size);
            // Rows made before keep their distance from an anchor that has moved.
            foreach (var cell in _shown) Place(cell, cell.RowIndex);
        }
        var view = Viewport;
        content.PlaceCorner(IsDown ? new Vector2(view.Min.X, view.Max.Y + At - Length) : new Vector2(view.Min.X - At, view.Min.Y));
    }

    void Measure()
    {
        _count = Delegate is null ? 0 : Math.Max(0, Delegate.GetNumberOfCells(this));
        if (_starts.Length <= _count) _starts = new float[Math.Max(_count + 1, _starts.Length * 2)];
        float at = 0;
        for (int i = 0; i < _count; i++)
        {
            _starts[i] = at;
            at += MathF.Max(0, Delegate!.GetCellViewSize(this, i)) + Gap;
        }
        _starts[_count] = at;
        (_first, _last) = (0, -1);
    }

    void Go(in Jump jump)
    {
        int index = Math.Clamp(jump.Index, 0, _count);
        float room = ViewLength, start = _starts[index], length = index < _count ? _starts[index + 1] - start - Gap : 0;
        if (index == _count) start = Length;
        else if (index > 0)
        {
            start -= Gap;
            length += Gap;
        }
        float to = Math.Clamp(start + length * jump.CellOffset - room * jump.ScrollerOffset, 0, MathF.Max(0, Length - room));
        if (jump.Seconds > 0)
        {
            var run = MoveTo(Along(to), jump.Seconds, jump.Ease);
            if (jump.Completed is { } completed) run.OnComplete(completed);
            return;
        }
        StopMoving();
        At = to;
        ShowRows();
        jump.Completed?.Invoke();
    }

    Vector2 Along(float way) => IsDown ? new Vector2(0, way) : new Vector2(way, 0);

    /// <summary>Gives back the rows that left the view, then makes those that came into it.</summary>
    void ShowRows()
    {
        if (_isFilling || !_isLoaded || !Object.IsActive || Delegate is null) return;
        _isFilling = true;
        try
        {
            float to = At + ViewLength;
            int first = IndexAt(At), last = _count == 0 || ViewLength <= 0 ? -1 : Math.Max(first, IndexAt(to));
            while (last > first && _starts[last] >= to) last--;
            DropOutside(first, last);
            (_first, _last) = (first, last);
            for (int index = first; index <= last; index++) Make(index);
        }
        finally
        {
            _isFilling = false;
        }
    }

    void DropOutside(int first, int last)
    {
        for (int i = _shown.Count - 1; i >= 0; i--)
        {
            var cell = _shown[i];
            if (cell.RowIndex >= first && cell.RowIndex <= last && cell.IsAlive()) continue;
            _shown.RemoveAt(i);
            Put(cell);
        }
    }

    void Make(int index)
    {
        int place = 0;
        while (place < _shown.Count && _shown[place].RowIndex < index) place++;
        if (place < _shown.Count && _shown[place].RowIndex == index) return;
        if (Delegate!.GetCellView(this, index, place) is not { } cell) return;
        cell.RowIndex = index;
        Place(cell, index);
        _shown.Insert(place, cell);
    }

    /// <summary>The last row that begins at a place or before it.</summary>
    int IndexAt(float way)
    {
        int low = 0, high = Math.Max(0, _count - 1);
        while (low < high)
        {
            int middle = (low + high + 1) / 2;
            if (_starts[middle] <= way) low = middle;
            else high = middle - 1;
        }
        return low;
    }

    void Place(ListCell cell, int index)
    {
        cell.Object.SetActive(true);
        if (cell.Transform is not UIRect rect || Content is not { } content) return;
        float length = _starts[index + 1] - _starts[index] - Gap;
        var size = IsDown
            ? new Vector2(rect.Anchor.IsWide ? content.Width : rect.Width, length)
            : new Vector2(length, rect.Anchor.IsTall ? content.Height : rect.Height);
        if (rect.Size != size) rect.TakeSize(size);
        var area = content.Area;
        rect.PlaceCorner(IsDown
            ? new Vector2(area.Min.X + (area.Width - size.X) * rect.Anchor.Own.X, area.Max.Y - _starts[index] - length)
            : new Vector2(area.Min.X + _starts[index], area.Min.Y + (area.Height - size.Y) * rect.Anchor.Own.Y));
    }

    void Put(ListCell cell)
    {
        cell.RowIndex = -1;
        if (!cell.IsAlive()) return;
        cell.Object.SetActive(false);
        if (cell.Template is not { } kind) return;
        if (!_spare.TryGetValue(kind, out var spare)) _spare.Add(kind, spare = new Stack<ListCell>());
        spare.Push(cell);
    }
}
