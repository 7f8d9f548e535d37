namespace Drellix.Game.Tests.Definitions;

static class Tables
{
    /// <summary>Fills a table from a few lines that may leave out columns.</summary>
    public static T Fill<T>(this T table, string csv) where T : IGenericBlueprint
    {
        var check = TableCheck.Current = new TableCheck();
        table.DeserializeFromCsv(csv);
        TableCheck.Current = null;
        Assert.Empty(check.Mistakes);
        return table;
    }

    /// <summary>The tables of the game.</summary>
    public static string FindFolder() => Path.Combine(ContentFolder.Find(), "tables");
}
