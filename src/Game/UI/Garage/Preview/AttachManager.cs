namespace Drellix.Game.UI.Garage;

/// <summary>How the parts of a model come.</summary>
public enum SetUpType
{
    /// <summary>All load side by side and appear together.</summary>
    Async,
    /// <summary>One after the other, each appears as soon as it is there.</summary>
    Sequence,
}

/// <summary>Loads several parts of a model.</summary>
public class AttachManager : Component
{
    [Setting("Async loads all at once and shows them together, Sequence one by one.")] SetUpType _type;
    [Setting("What it loads at the start.")] List<BaseAttacher> _assetInfos = [];

    /// <summary>A part that cannot be loaded stays empty; the others appear.</summary>
    public async Task Load()
    {
        // Another model may be asked for while this one is on its way.
        BaseAttacher[] attachers = [.. _assetInfos];
        if (_type == SetUpType.Sequence)
        {
            foreach (var attacher in attachers) await End(attacher.LoadHandle(true));
            return;
        }
        var waiting = Array.FindAll(attachers, attacher => !attacher.IsAttached);
        await Task.WhenAll(Array.ConvertAll(waiting, attacher => End(attacher.LoadHandle(false))));
        foreach (var attacher in waiting) attacher.Attach();
    }

    public void AddAttacher(BaseAttacher attacher)
    {
        if (!attacher.IsAttached && !_assetInfos.Contains(attacher)) _assetInfos.Add(attacher);
    }

    public void RemoveAttachers() => _assetInfos.Clear();

    protected bool HasAttachers => _assetInfos.Count > 0;

    protected override void OnStarted() => Load().Forget(this);

    /// <summary>Of the load, whether it went well or not.</summary>
    static async Task End(AssetHandle handle)
    {
        try
        {
            await handle.Task;
        }
        catch (Exception error)
        {
            Log.Error(error, handle.Key);
        }
    }
}
