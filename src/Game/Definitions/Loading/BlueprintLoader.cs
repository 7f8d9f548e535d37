namespace Drellix.Game.Definitions.Loading;

/// <summary>Fills the definition tables from their texts, and says in the log what is wrong with them.</summary>
public sealed class BlueprintLoader(SDataSet dataSet, SignalBus signalBus, Container container)
{
    /// <summary>For scenes that are opened without the loading page, such as a level under work.</summary>
    public void EnsureRead()
    {
        if (dataSet.IsInUse) return;
        dataSet.Refresh();
        if (!Report(ReadAll(Tables()))) return;
        using var passage = Meanwhile.Begin();
        signalBus.Fire<LoadBlueprintDataSucceededSignal>();
    }

    /// <summary>
    /// The first time the loading page goes on moving meanwhile. Later, in whatever scene, the game already uses the tables, so it
    /// waits the few milliseconds rather than see one half filled.
    /// </summary>
    public async Task<bool> Read()
    {
        await Workers.Run(dataSet.Refresh);
        if (dataSet.IsDamaged)
        {
            Log.Error("[BlueprintReader] The tables are not those of this build.");
            return false;
        }
        var tables = Tables();
        if (dataSet.IsInUse) return Report(ReadAll(tables));
        string[] faults = [];
        await Workers.Run(() => faults = ReadAll(tables));
        return Report(faults);
    }

    IGenericBlueprint[] Tables() => [.. SDataSet.TableClasses.Select(type => (IGenericBlueprint)container.Resolve(type))];

    /// <summary>On all cores.</summary>
    /// <returns>What is wrong with them.</returns>
    string[] ReadAll(IGenericBlueprint[] tables)
    {
        string?[] faults = new string?[tables.Length];
        Parallel.For(0, tables.Length, i => faults[i] = FindFault(tables[i]));
        return [.. faults.OfType<string>()];
    }

    bool Report(string[] faults)
    {
        foreach (string fault in faults) Log.Error($"[BlueprintReader] {fault}");
        dataSet.IsInUse = faults.Length == 0;
        return dataSet.IsInUse;
    }

    string? FindFault(IGenericBlueprint table)
    {
        var type = table.GetType();
        string path = SDataSet.FilesOf(type).DataPath;
        try
        {
            string text = dataSet.GetDataText(type);
            if (text.Length > 0) table.DeserializeFromCsv(text);
            else Log.Warning($"[BlueprintReader] Unable to load {path}!!!");
            return null;
        }
        catch (BlueprintReadException error)
        {
            var (name, line) = dataSet.Locate(type, error.Row);
            return $"{name}.csv:{line}: {error.Summary}";
        }
        catch (Exception error)
        {
            return $"{path}.csv: {error}";
        }
    }
}
