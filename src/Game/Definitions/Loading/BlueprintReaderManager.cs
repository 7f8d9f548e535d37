namespace Drellix.Game.Definitions.Loading;

/// <summary>
/// Fills all definition tables whenever it is asked to. It answers with one of two signals: all are filled, or the set is
/// damaged, whether its digest is wrong or a table cannot be read.
/// </summary>
public sealed class BlueprintReaderManager : Component
{
    [Inject] readonly SDataSet _dataSet;
    [Inject] readonly BlueprintLoader _loader;
    [Inject] readonly SignalBus _signalBus;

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
            using var passage = Meanwhile.Begin();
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
            return await _loader.Read();
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            return false;
        }
    }
}
