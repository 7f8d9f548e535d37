namespace Drellix.Game.UI.Garage;

/// <summary>
/// Brings one part of a model from the asset library and puts it in place, once in its life. So a scene may hold many models
/// and builds only those that are looked at.
/// </summary>
public abstract class BaseAttacher : Component
{
    [Setting("Loads by itself when the object appears; else an attach manager does it.")] bool _startLoad = true;
    [Setting("Released when the scene changes.")] bool _isAutoUnload = true;
    [Setting("Name of what it loads.")] string _assetReference = "";

    AssetHandle? _handle;

    public bool IsAttached { get; private set; }

    /// <param name="attach">Puts the part in place as soon as it is there.</param>
    public AssetHandle LoadHandle(bool attach)
    {
        _handle = Load(_assetReference, _isAutoUnload);
        if (attach) _handle.Completed += _ => Attach();
        return _handle;
    }

    /// <summary>Puts what was loaded in place. Nothing happens a second time, or when the load failed.</summary>
    public void Attach()
    {
        if (IsAttached || !this.IsAlive() || _handle is not { Status: AssetStatus.Succeeded } handle) return;
        IsAttached = true;
        Place(handle);
    }

    protected abstract AssetHandle Load(string asset, bool isAutoUnload);

    protected abstract void Place(AssetHandle asset);

    protected override void OnStarted()
    {
        if (_startLoad) LoadHandle(true);
    }
}
