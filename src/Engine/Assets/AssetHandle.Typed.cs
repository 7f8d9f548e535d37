namespace Drellix.Engine.Assets;

/// <summary>A load as one of those who share it sees it: with the kind of thing that he has asked for.</summary>
public readonly record struct AssetHandle<T>(AssetHandle Shared) where T : class
{
    public AssetStatus Status => Shared.Status;

    public bool IsValid => Shared.IsValid;

    public bool IsDone => Shared.IsDone;

    /// <summary>Null until the load has ended well.</summary>
    public T? Result => Shared.As<T>();

    /// <summary>Fails when the load does.</summary>
    public Task<T> Task => Await(Shared);

    public event Action<AssetHandle> Completed
    {
        add => Shared.Completed += value;
        remove => Shared.Completed -= value;
    }

    public static implicit operator AssetHandle(AssetHandle<T> handle) => handle.Shared;

    /// <summary>Loads in place instead of a frame later. Scenes cannot be waited for.</summary>
    public T? Wait()
    {
        Shared.Wait();
        return Result;
    }

    public void Release() => Shared.Release();

    static async Task<T> Await(AssetHandle shared)
    {
        await shared.Task;
        return shared.As<T>() ?? throw new InvalidCastException($"\"{shared.Key}\" is no {typeof(T).Name}.");
    }
}
