namespace Drellix.Game.UI.Shared;

/// <summary>A part of a screen that lives along with it: the screen passes on what happens to its own view.</summary>
public abstract class AMonoView : Component
{
    public abstract void OnBindData();

    public abstract void OnViewReady();

    public abstract void OnViewDestroy();
}

/// <summary>The same with something to show.</summary>
public abstract class AMonoView<T> : Component
{
    public abstract void OnBindData(T data);

    public abstract void OnFirstLook();

    public abstract void OnDispose();

    public abstract void OnViewReady();

    public abstract void OnViewDestroy();
}
