namespace Drellix.Engine.Pools;

/// <summary>Where a pooled object belongs, for as long as it lives.</summary>
sealed class PoolPlace(Pool pool, PoolShelf shelf)
{
    public Pool Pool { get; } = pool;

    public PoolShelf Shelf { get; } = shelf;

    public bool IsOut { get; set; }

    public bool WasOut { get; set; }

    /// <summary>Raised at each take.</summary>
    public int Generation { get; set; }
}
