namespace Drellix.Game.Definitions.Reading;

/// <summary>A sheet of settings: each row names a property of the sheet in its first cell and gives the value in its second.</summary>
public abstract class GenericBlueprintByColumn : IGenericBlueprint
{
    public void DeserializeFromCsv(string rawCsv)
    {
        var settings = RecordSchema.Of(GetType()).Columns;
        var check = TableCheck.Current;
        using var rows = CsvHelper.Open(rawCsv);
        while (rows.Read())
        {
            string name = rows.GetFieldSpan(0).Trim().ToString();
            if (Array.Find(settings, each => each.Name == name) is not { } setting)
                check?.Mistakes.Add(new TableCheck.Mistake(rows.RowNumber, $"'{name}' means nothing here."));
            else if (check is null) setting.Read(this, rows, 1, GetType());
            else check.Read(setting, this, rows, 1, GetType());
        }
    }
}
