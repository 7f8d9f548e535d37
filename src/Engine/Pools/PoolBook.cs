namespace Drellix.Engine.Pools;

/// <summary>The living pools of a world by the names of their objects. The newest of a name counts.</summary>
public sealed class PoolBook
{
    readonly Dictionary<string, Pool> _pools = [];

    public bool Has(string name) => _pools.ContainsKey(name);

    /// <summary>A name without a pool is an error that lists those there are.</summary>
    public Pool this[string name] => _pools.TryGetValue(name, out var pool) ? pool
        : throw new KeyNotFoundException($"There is no pool \"{name}\"; there are: {string.Join(", ", _pools.Keys)}.");

    public Pool? Find(string name) => _pools.GetValueOrDefault(name);

    internal void Add(Pool pool) => _pools[pool.Object.Name] = pool;

    internal void Remove(Pool pool)
    {
        foreach (var (name, each) in _pools)
            if (each == pool)
            {
                _pools.Remove(name);
                return;
            }
    }
}
