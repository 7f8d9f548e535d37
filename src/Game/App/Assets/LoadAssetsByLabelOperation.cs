namespace Drellix.Game.App.Assets;

/// <summary>Loads all things with a label, and enters them in the library under their asset ids, by which references ask.</summary>
public sealed class LoadAssetsByLabelOperation(Dictionary<string, AssetHandle>? loadedDictionary,
    Dictionary<string, AssetHandle>? loadingDictionary, string label)
{
    readonly Dictionary<string, AssetHandle> _loadedDictionary = loadedDictionary ?? [], _loadingDictionary = loadingDictionary ?? [];

    /// <summary>One handle for each thing, in the order of the label's list. A thing that cannot be loaded has a failed one.</summary>
    public async Task<List<AssetHandle>> Execute()
    {
        var catalogue = World.Current.Assets;
        var places = catalogue.Locate(label);
        var handles = places.Select(place => catalogue.Load<object>(place.Address).Shared).ToList();
        var entered = new List<(string Id, AssetHandle Handle)>();
        for (int i = 0; i < handles.Count; i++)
        {
            string id = places[i].Guid.ToString();
            if (_loadingDictionary.TryAdd(id, handles[i])) entered.Add((id, handles[i]));
        }
        foreach (var handle in handles) await Task.WhenAny(handle.Task);
        foreach (var (id, handle) in entered)
        {
            // Somebody may have released it meanwhile.
            if (_loadingDictionary.GetValueOrDefault(id) != handle) continue;
            _loadingDictionary.Remove(id);
            _loadedDictionary.TryAdd(id, handle);
        }
        return handles;
    }
}
