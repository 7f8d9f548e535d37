namespace Drellix.Game.Definitions.Reading;

/// <summary>A definition table with one record a row.</summary>
public abstract class GenericBlueprintByRow<TKey, TRecord> : SubBlueprintByRow<TKey, TRecord>, IGenericBlueprint
    where TKey : notnull
    where TRecord : class, new()
{
    public TRecord GetDataById(TKey id) =>
        TryGetValue(id, out var record) ? record : throw new InvalidDataException($"Blueprint {GetType().Name} doesn't contain Id {id}");

    public void DeserializeFromCsv(string rawCsv)
    {
        CleanUp();
        using var rows = CsvHelper.Open(rawCsv);
        var reader = new BlueprintRecordReader<TKey, TRecord>(GetType(), rows);
        reader.Fill(this);
        while (rows.Read()) reader.Add(rows);
        OnRead();
    }

    /// <summary>For what a table derives from its rows.</summary>
    protected virtual void OnRead()
    {
    }
}
