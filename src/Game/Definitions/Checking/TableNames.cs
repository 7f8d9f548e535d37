using Drellix.Engine.Content.Checking;

namespace Drellix.Game.Definitions.Checking;

/// <summary>Tells the check of all content what the tables name outside themselves.</summary>
sealed class TableNames : INameSource
{
    public IEnumerable<ExpectedName> Names(string? folder) =>
        folder is null ? [] : BlueprintCheck.FindNames(new SDataSet(Path.Combine(folder, "tables")));
}
