namespace Drellix.Game.App.Singletons;

/// <summary>The present instance of a class in one world.</summary>
sealed class InstanceOf<T> : IDisposable where T : Component
{
    T? _instance;

    /// <summary>None once its object was destroyed.</summary>
    public T? Value
    {
        get => _instance.IsAlive() ? _instance : null;
        set
        {
            _instance = value;
            value?.Own(this);
        }
    }

    /// <summary>The instance, else the first active one in the loaded scenes.</summary>
    public T? Find() => Value ??= World.Current.Scenes.FindFirst<T>();

    /// <summary>An instance has ended. Remembered any longer, it would keep its whole scene in the memory.</summary>
    public void Dispose()
    {
        if (!_instance.IsAlive()) _instance = null;
    }
}
