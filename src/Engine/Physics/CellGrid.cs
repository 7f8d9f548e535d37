using Drellix.Engine.Physics.Shapes;

namespace Drellix.Engine.Physics;

/// <summary>The cells from one corner to the other; none while the last lies before the first.</summary>
readonly record struct CellRange(int Left, int Bottom, int Right, int Top)
{
    public static readonly CellRange None = new(0, 0, -1, -1);
}

/// <summary>
/// Lists each collider in all cells that its extent meets, with the bit of its layer, so that masks are tested before
/// it is touched. The outer cells take all that lies beyond.
/// </summary>
sealed class CellGrid
{
    /// <summary>Measured best of 1 to 4 units.</summary>
    const float CellSize = 2;

    const int Width = 70, Height = 140;

    /// <summary>Of the left and lower border; levels lie to the right of and above the origin.</summary>
    const float Start = -40;

    public struct Entry
    {
        public int Bit;
        public bool IsTrigger;
        public Collider Collider;
    }

    /// <summary>Shots stand last: they are most of all, and few ever ask for them.</summary>
    struct Cell
    {
        public Entry[]? Entries;
        public int Count, FirstShot;
    }

    readonly Cell[] _cells = new Cell[Width * Height];

    const int SmallestCell = 8;

    /// <summary>Arrays for cells, by their size as a power of two: enough for a full battle, then those of emptied cells.</summary>
    readonly Stack<Entry[]>[] _spare = [.. Enumerable.Range(0, 31).Select(static _ => new Stack<Entry[]>())];

    public CellGrid()
    {
        for (var (size, count) = (SmallestCell, 512); count > 0; (size, count) = (size * 2, count / 4))
            for (int i = 0; i < count; i++) GiveBack(new Entry[size]);
    }

    public static int Column(float x) => Math.Clamp((int)((x - Start) / CellSize), 0, Width - 1);

    public static int Row(float y) => Math.Clamp((int)((y - Start) / CellSize), 0, Height - 1);

    /// <summary>The stretch of the map that a row covers.</summary>
    public static (float Low, float High) RowSpan(int row) =>
        (row == 0 ? float.MinValue : Start + row * CellSize, row == Height - 1 ? float.MaxValue : Start + (row + 1) * CellSize);

    public static CellRange RangeOf(in Extent extent) =>
        new(Column(extent.Min.X), Row(extent.Min.Y), Column(extent.Max.X), Row(extent.Max.Y));

    /// <summary>What is listed in a cell; shots only if the mask has them.</summary>
    public ReadOnlySpan<Entry> At(int column, int row, int mask)
    {
        ref var cell = ref _cells[row * Width + column];
        return new ReadOnlySpan<Entry>(cell.Entries, 0, (mask & Layers.Shots) != 0 ? cell.Count : cell.FirstShot);
    }

    public void List(Collider collider)
    {
        var range = collider.IsIn && collider.HasShape ? RangeOf(collider.Extent) : CellRange.None;
        int layer = collider.Layer;
        if (range == collider.Cells && layer == collider.ListedLayer && collider.Trigger == collider.IsListedTrigger) return;

        var old = collider.Cells;
        for (int row = old.Bottom; row <= old.Top; row++)
            for (int column = old.Left; column <= old.Right; column++) Leave(ref _cells[row * Width + column], collider);
        (collider.Cells, collider.ListedLayer, collider.IsListedTrigger) = (range, layer, collider.Trigger);
        var entry = new Entry { Bit = Layers.Bit(layer), IsTrigger = collider.Trigger, Collider = collider };
        for (int row = range.Bottom; row <= range.Top; row++)
            for (int column = range.Left; column <= range.Right; column++) Join(ref _cells[row * Width + column], entry);
    }

    void Join(ref Cell cell, in Entry entry)
    {
        if (cell.Entries is null) cell.Entries = Take(SmallestCell);
        else if (cell.Count == cell.Entries.Length)
        {
            var larger = Take(cell.Count * 2);
            Array.Copy(cell.Entries, larger, cell.Count);
            GiveBack(cell.Entries);
            cell.Entries = larger;
        }
        int at = cell.Count++;
        if ((entry.Bit & Layers.Shots) == 0)
        {
            cell.Entries[at] = cell.Entries[cell.FirstShot];
            at = cell.FirstShot++;
        }
        cell.Entries[at] = entry;
    }

    void Leave(ref Cell cell, Collider collider)
    {
        var entries = cell.Entries!;
        int at = 0;
        while (entries[at].Collider != collider) at++;
        if (at < cell.FirstShot)
        {
            entries[at] = entries[--cell.FirstShot];
            at = cell.FirstShot;
        }
        entries[at] = entries[--cell.Count];
        entries[cell.Count] = default;
        if (cell.Count > 0) return;
        cell.Entries = null;
        GiveBack(entries);
    }

    Entry[] Take(int size) => _spare[BitOperations.Log2((uint)size)].TryPop(out var entries) ? entries : new Entry[size];

    void GiveBack(Entry[] entries)
    {
        Array.Clear(entries);
        _spare[BitOperations.Log2((uint)entries.Length)].Push(entries);
    }
}
