namespace Drellix.Engine.Assets;

public enum AssetStatus { Loading, Succeeded, Failed }

/// <summary>One load, shared by all who ask for the same thing, until the last of them releases it.</summary>
public sealed class AssetHandle : IFlow
{
    readonly TaskCompletionSource<object?> _done = new();
    readonly Action<AssetHandle>? _released;
    Func<object?>? _load;
    Action<AssetHandle>? _completed;

    internal AssetHandle(string key, Func<object?>? load, Action<AssetHandle>? released) => (Key, _load, _released) = (key, load, released);

    /// <summary>Stands for a load that never began.</summary>
    public static AssetHandle None { get; } = MakeNone();

    public string Key { get; }

    public AssetStatus Status { get; private set; }

    /// <summary>False once everyone has released it.</summary>
    public bool IsValid => Holders > 0;

    public bool IsDone => Status != AssetStatus.Loading;

    public object? Result { get; private set; }

    public Exception? Error { get; private set; }

    /// <summary>Fails when the load does.</summary>
    public Task<object?> Task => _done.Task;

    /// <summary>Called when the load ends, well or not; in the next turn of the main queue when it has ended already.</summary>
    public event Action<AssetHandle> Completed
    {
        add
        {
            if (IsDone) World.Current.Queue.Post(() => value(this));
            else _completed += value;
        }
        remove => _completed -= value;
    }

    internal int Holders { get; set; } = 1;

    /// <summary>The result as the wanted thing: a template, one of its components, or a thing of a catalogue.</summary>
    public T? As<T>() where T : class => Result as T ?? (Result as SceneObject)?.Get<T>();

    /// <summary>Loads in place instead of a frame later. Scenes cannot be waited for.</summary>
    public object? Wait()
    {
        Load();
        return IsDone ? Result : throw new InvalidOperationException($"\"{Key}\" cannot be loaded in place.");
    }

    public void Release()
    {
        if (Holders > 0 && --Holders == 0) _released?.Invoke(this);
    }

    internal void Load()
    {
        if (IsDone || _load is not { } load) return;
        _load = null;
        try
        {
            if (load() is { } result) Complete(result);
            else Fail(new KeyNotFoundException($"There is no asset \"{Key}\"."));
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    internal void Complete(object result)
    {
        (Status, Result) = (AssetStatus.Succeeded, result);
        _done.TrySetResult(result);
        Tell();
    }

    internal void Fail(Exception error)
    {
        (Status, Error) = (AssetStatus.Failed, error);
        _done.TrySetException(error);
        _ = _done.Task.Exception;
        Tell();
    }

    static AssetHandle MakeNone()
    {
        var none = new AssetHandle("", null, null) { Holders = 0 };
        none.Fail(new InvalidOperationException("Nothing was loaded."));
        return none;
    }

    void Tell()
    {
        var calls = _completed;
        _completed = null;
        foreach (var call in calls?.GetInvocationList() ?? []) Guard.Run((Action<AssetHandle>)call, each => each(this));
    }
}
