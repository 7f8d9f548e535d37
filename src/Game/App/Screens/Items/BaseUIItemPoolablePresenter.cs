/*
 * An ItemPool lends these presenters out: spawning stores the pool and shows the view, and Dispose
 * returns the presenter through that pool, which hides the view again.
 */
namespace Drellix.Game.App.Screens.Items;

/// <summary>One that goes back to its pool when it is disposed, and keeps its view for the next use.</summary>
public abstract class BaseUIItemPoolablePresenter<TView> : BaseUIItemPresenter<TView>, IPoolableItem, IDisposable where TView : Component, IUIView
{
    protected IItemPool? pool;

    public void OnSpawned(IItemPool pool)
    {
        this.pool = pool;
        SetActiveView(true);
    }

    public void OnDespawned()
    {
        pool = null;
        SetActiveView(false);
    }

    /// <summary>
    /// Despawning clears the pool field, so a second Dispose before the next spawn does nothing and
    /// cannot put the presenter on the pool's stack twice.
    /// </summary>
    public void Dispose() => pool?.Despawn(this);

    public void SetActiveView(bool value) => View?.Object.SetActive(value);
}

public abstract class BaseUIItemPoolablePresenter<TView, TModel> : BaseUIItemPoolablePresenter<TView> where TView : Component, IUIView
{
    public abstract void BindData(TModel param);
}

public abstract class BaseUIItemPoolablePresenter<TView, TModel1, TModel2> : BaseUIItemPoolablePresenter<TView> where TView : Component, IUIView
{
    public abstract void BindData(TModel1 param1, TModel2 param2);
}
