namespace Drellix.Game.App.Singletons;

/// <summary>The present instance of a class in one world.</summary>
sealed class InstanceOf<T> : IDisposable where T : Component
{
    T? _instance;

    /// <summary>How often objects had woken when a search found none; a new one finds none either until others wake.</summary>
    int _missedAt = -1;

    /// <summary>None once its object was destroyed.</summary>
    public T? Value
    {
        get => _instance.IsAlive() ? _instance : null;
        set
        {
            (_instance, _missedAt) = (value, -1);
            value?.Own(this);
        }
    }

    /// <summary>The instance, else the first active one in the loaded scenes.</summary>
    public T? Find()
    {
        if (Value is { } known) return known;
        var world = World.Current;
        if (_missedAt == world.Wakings) return null;
        Value = world.Scenes.FindFirst<T>();
        if (_instance is null) _missedAt = world.Wakings;
        return _instance;
    }

    /// <summary>An instance has ended. Remembered any longer, it would keep its whole scene in the memory.</summary>
    public void Dispose()
    {
        if (!_instance.IsAlive()) _instance = null;
    }
}
