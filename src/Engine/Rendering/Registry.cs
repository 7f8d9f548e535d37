namespace Drellix.Engine.Rendering;

/// <summary>
/// The looks of one kind that are switched on, oldest first. Joining and leaving allocate nothing once it has grown; who
/// leaves keeps its place as a gap until the next reading, so that the others never change their order.
/// </summary>
public sealed class Registry<T> where T : Visual
{
    T?[] _items = new T?[64];
    int _count, _gaps;

    public int Count => _count - _gaps;

    /// <summary>Without gaps now; one appears as null when something leaves while the span is still being read.</summary>
    public ReadOnlySpan<T?> Items
    {
        get
        {
            if (_gaps > 0) Close();
            return new ReadOnlySpan<T?>(_items, 0, _count);
        }
    }

    internal void Add(T item)
    {
        if (_count == _items.Length) Array.Resize(ref _items, _count * 2);
        item.Slot = _count;
        _items[_count++] = item;
    }

    internal void Remove(T item)
    {
        _items[item.Slot] = null;
        _gaps++;
    }

    void Close()
    {
        int kept = 0;
        for (int i = 0; i < _count; i++)
        {
            if (_items[i] is not { } item) continue;
            item.Slot = kept;
            _items[kept++] = item;
        }
        Array.Clear(_items, kept, _count - kept);
        (_count, _gaps) = (kept, 0);
    }
}
