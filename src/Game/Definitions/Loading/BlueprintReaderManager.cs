namespace Drellix.Game.Definitions.Loading;

/// <summary>
/// Fills all definition tables whenever it is asked to. It answers with one of two signals: all are filled, or the set is
/// damaged, whether its digest is wrong or a table cannot be read.
/// </summary>
public sealed class BlueprintReaderManager : Component
{
    [Inject] readonly SDataSet _dataSet;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly Container _container;

    protected override void OnStarted() => _signalBus.Subscribe<LoadBlueprintDataSignal>(OnLoadBlueprint);

    void OnLoadBlueprint(LoadBlueprintDataSignal signal) => Load().Forget(this);

    async Task Load()
    {
        Log.Info("Load blueprint...");
        if (await TryLoad())
        {
            Log.Info("[BlueprintReader] All blueprints are loaded");
            _signalBus.Fire<LoadBlueprintDataSucceededSignal>();
        }
        else
        {
            _signalBus.Fire<BlueprintIsDamagedSignal>();
        }
    }

    async Task<bool> TryLoad()
    {
        try
        {
            await Task.Run(_dataSet.Refresh);
            if (await Task.Run(() => _dataSet.IsDamaged))
            {
                Log.Error("[BlueprintReader] The tables are not those of this build.");
                return false;
            }
            return await ReadAllBlueprints();
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            return false;
        }
    }

    async Task<bool> ReadAllBlueprints()
    {
        var faults = new List<Task<string?>>();
        foreach (var type in SDataSet.TableClasses)
        {
            string text = _dataSet.GetDataText(type);
            var table = (IGenericBlueprint)_container.Resolve(type);
            if (text.Length > 0) faults.Add(Task.Run(() => FindFault(table, text)));
            else Log.Warning($"[BlueprintReader] Unable to load {SDataSet.FilesOf(type).DataPath}!!!");
        }
        foreach (string? fault in await Task.WhenAll(faults))
            if (fault is not null) Log.Error(fault);
        return faults.TrueForAll(fault => fault.Result is null);
    }

    /// <summary>Reads one table and says what is wrong with it, if anything is.</summary>
    string? FindFault(IGenericBlueprint table, string text)
    {
        var type = table.GetType();
        try
        {
            table.DeserializeFromCsv(text);
            return null;
        }
        catch (BlueprintReadException error)
        {
            var (name, line) = _dataSet.Locate(type, error.Row);
            return $"[BlueprintReader] {name}.csv:{line}: {error.Summary}";
        }
        catch (Exception error)
        {
            return $"[BlueprintReader] {SDataSet.FilesOf(type).DataPath}.csv: {error}";
        }
    }
}
