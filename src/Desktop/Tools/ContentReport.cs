using Drellix.Engine.Content.Checking;

namespace Drellix.Desktop.Tools;

/// <summary>Answers about content on the command line, without a window.</summary>
static class ContentReport
{
    /// <summary>One fault a line; 1 when there is any.</summary>
    public static int Check(Options options)
    {
        string folder = WorldSetup.FindContent(options);
        var faults = ContentCheck.Run(ContentIndex.Read(folder), WorldSetup.FindClasses(), options.Only);
        foreach (var fault in faults) Console.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? $"No faults in {folder}" : $"{faults.Count} faults in {folder}");
        return faults.Count == 0 ? 0 : 1;
    }

    public static int Describe(string name)
    {
        if (ClassDescription.Of(name, WorldSetup.FindClasses()) is not { } description) throw new OptionException($"There is no class \"{name}\".");
        Console.Write(description);
        return 0;
    }
}
