/*
 * Spawn takes the item that came back last, or has the container create one when none is spare,
 * and hands it the pool through which it returns.
 */
namespace Drellix.Game.App.Screens.Items;

/// <summary>Presenters of one class that wait for their next use.</summary>
public sealed class ItemPool<T>(Container container) : IItemPool where T : class, IPoolableItem
{
    readonly Stack<T> _spare = new();

    public T Spawn()
    {
        var item = _spare.TryPop(out var used) ? used : container.Create<T>();
        item.OnSpawned(this);
        return item;
    }

    void IItemPool.Despawn(IPoolableItem item)
    {
        // The item is switched off before it becomes available to the next Spawn.
        item.OnDespawned();
        _spare.Push((T)item);
    }
}

public interface IItemPool
{
    void Despawn(IPoolableItem item);
}

public interface IPoolableItem
{
    void OnSpawned(IItemPool pool);

    void OnDespawned();
}
