using Drellix.Game.Definitions.Checking;
using Drellix.Game.Definitions.Loading;

namespace Drellix.PackTables;

/// <summary>
/// Part of the build: checks the definition tables in a folder, each mistake in the form that build tools link to its line.
/// With --seal it also writes the digest by which a packed game knows its tables.
/// </summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is not [var folder, ..])
        {
            Console.Error.WriteLine("PackTables FOLDER [--seal]");
            return 1;
        }
        var tables = new SDataSet(folder);
        var faults = BlueprintCheck.Run(tables);
        foreach (var fault in faults)
            Console.Error.WriteLine($"{Path.Combine(folder, Path.GetFileName(fault.File))}({fault.Line}): error TABLE: {fault.Message}");
        if (faults.Count > 0) return 1;
        if (arguments.Contains("--seal")) tables.Seal();
        return 0;
    }
}
