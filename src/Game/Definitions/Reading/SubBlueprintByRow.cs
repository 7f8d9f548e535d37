using System.Collections;

namespace Drellix.Game.Definitions.Reading;

/// <summary>
/// Records by key, in the order of their rows. A record of a table can hold such collections itself: they take the rows
/// from its own one down to the next row with a key.
/// </summary>
public abstract class SubBlueprintByRow<TKey, TRecord> : IEnumerable<TRecord>
    where TKey : notnull
    where TRecord : class, new()
{
    readonly OrderedDictionary<TKey, TRecord> _records = [];

    public int Count => _records.Count;

    public OrderedDictionary<TKey, TRecord>.KeyCollection Keys => _records.Keys;

    public OrderedDictionary<TKey, TRecord>.ValueCollection Values => _records.Values;

    public TRecord this[TKey key] =>
        _records.TryGetValue(key, out var record) ? record : throw new KeyNotFoundException($"{GetType().Name} has no row {key}.");

    public bool ContainsKey(TKey key) => _records.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TRecord record) => _records.TryGetValue(key, out record);

    public TRecord? GetValueOrDefault(TKey key) => _records.GetValueOrDefault(key);

    /// <summary>The record at a position in row order, with its key.</summary>
    public KeyValuePair<TKey, TRecord> GetAt(int position) => _records.GetAt(position);

    public OrderedDictionary<TKey, TRecord>.ValueCollection.Enumerator GetEnumerator() => _records.Values.GetEnumerator();

    IEnumerator<TRecord> IEnumerable<TRecord>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(TKey key, TRecord record)
    {
        if (!_records.TryAdd(key, record)) throw new ArgumentException($"The key {key} occurs twice.");
    }

    internal void CleanUp() => _records.Clear();
}
