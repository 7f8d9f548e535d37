namespace Drellix.Game.Definitions.Reading;

/// <summary>A sheet of settings: each row names a property of the sheet in its first cell and gives the value in its second.</summary>
public abstract class GenericBlueprintByColumn : IGenericBlueprint
{
    public void DeserializeFromCsv(string rawCsv)
    {
        var settings = SettingsOf(GetType());
        using var rows = CsvHelper.Open(rawCsv);
        while (rows.Read())
        {
            string name = rows.GetFieldSpan(0).Trim().ToString();
            if (Array.Find(settings, each => each.Name == name) is { } setting) setting.Read(this, rows, 1, GetType());
        }
    }

    /// <summary>The names that the rows of a sheet may have.</summary>
    internal static IEnumerable<string> GetSettingNames(Type sheet) => SettingsOf(sheet).Select(each => each.Name);

    static Column<GenericBlueprintByColumn>[] SettingsOf(Type sheet) => RecordSchema.ColumnsOf<GenericBlueprintByColumn>(sheet);
}
