using System.Runtime.InteropServices;

namespace Drellix.Engine.Physics.Contacts;

/// <summary>What a step's search found, in any order and with repeats. Reading sorts light keys, not the pairs.</summary>
sealed class FoundPairs
{
    readonly record struct Place(ulong Key, int Index) : IComparable<Place>
    {
        /// <summary>Of a pair found twice the first counts: pushes, which are sure contacts, are found before all others.</summary>
        public int CompareTo(Place other) => Key != other.Key ? Key.CompareTo(other.Key) : Index.CompareTo(other.Index);
    }

    readonly List<Pair> _pairs = [];
    readonly List<Place> _order = [];
    int _at;

    public bool IsAtEnd => _at == _order.Count;

    /// <summary>Of the pair to be read next.</summary>
    public ulong Key => _order[_at].Key;

    public void Add(in Pair pair)
    {
        _order.Add(new Place(pair.Key, _pairs.Count));
        _pairs.Add(pair);
    }

    public void Sort()
    {
        _order.Sort();
        _at = 0;
    }

    /// <summary>The next pair; its repeats are left out.</summary>
    public ref Pair Take()
    {
        var place = _order[_at++];
        while (!IsAtEnd && Key == place.Key) _at++;
        return ref CollectionsMarshal.AsSpan(_pairs)[place.Index];
    }

    public void Clear()
    {
        _pairs.Clear();
        _order.Clear();
    }
}
