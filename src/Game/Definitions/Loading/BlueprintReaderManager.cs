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

    void OnLoadBlueprint(LoadBlueprintDataSignal signal) => (_dataSet.LastLoad = LoadAfter(_dataSet.LastLoad)).Forget(this);

    async Task LoadAfter(Task before)
    {
        await before;
        // The scene that asked may have ended meanwhile.
        if (!this.IsAlive()) return;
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
            if (_dataSet.IsDamaged)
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

    /// <summary>
    /// The first time the loading screen goes on moving meanwhile. Later, in whatever scene, the game already uses the tables,
    /// so it waits the few milliseconds rather than see one half filled.
    /// </summary>
    async Task<bool> ReadAllBlueprints()
    {
        var tables = SDataSet.TableClasses.Select(type => (IGenericBlueprint)_container.Resolve(type)).ToArray();
        foreach (var table in tables)
            if (_dataSet.GetDataText(table.GetType()).Length == 0) Log.Warning($"[BlueprintReader] Unable to load {SDataSet.FilesOf(table.GetType()).DataPath}!!!");
        string[] faults = _dataSet.IsInUse ? Read(tables) : await Task.Run(() => Read(tables));
        foreach (string fault in faults) Log.Error($"[BlueprintReader] {fault}");
        return _dataSet.IsInUse = faults.Length == 0;
    }

    /// <summary>Reads the tables on all cores and says what is wrong with them.</summary>
    string[] Read(IGenericBlueprint[] tables)
    {
        var faults = new string?[tables.Length];
        Parallel.For(0, tables.Length, i => faults[i] = FindFault(tables[i]));
        return [.. faults.OfType<string>()];
    }

    string? FindFault(IGenericBlueprint table)
    {
        var type = table.GetType();
        try
        {
            string text = _dataSet.GetDataText(type);
            if (text.Length > 0) table.DeserializeFromCsv(text);
            return null;
        }
        catch (BlueprintReadException error)
        {
            var (name, line) = _dataSet.Locate(type, error.Row);
            return $"{name}.csv:{line}: {error.Summary}";
        }
        catch (Exception error)
        {
            return $"{SDataSet.FilesOf(type).DataPath}.csv: {error}";
        }
    }
}
