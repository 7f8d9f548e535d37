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
    public static string FindFolder()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
        {
            string folder = Path.Combine(at.FullName, "content", "tables");
            if (Directory.Exists(folder)) return folder;
        }
        throw new DirectoryNotFoundException("No content/tables above the tests.");
    }
}
