/*
 * Answers command-line requests to check the content for faults, wrap its long lines or describe a
 * class. The methods share no state: each finds its folder or classes through WorldSetup, prints
 * to the console and returns 0, or 1 when the check has found faults. A request that cannot be met
 * ends in an OptionException.
 */
using Drellix.Engine.Content.Checking;

namespace Drellix.Desktop.Tools;

/// <summary>Answers about content on the command line, without a window.</summary>
static class ContentReport
{
    /// <summary>One fault a line; 1 when there is any.</summary>
    public static int Check(Options options)
    {
        string folder = WorldSetup.FindContent(options);
        var index = ContentIndex.Read(folder);
        if (options.Only.StartsWith("tables")) throw new OptionException("The build checks the tables: run ./play, or dotnet build.");
        // Without this a mistyped path would select no file and could pass as free of faults.
        if (!index.HasFiles(options.Only))
            throw new OptionException($"No file in {folder} has a path that begins with \"{options.Only}\"; write it like battle/bosses.");
        var faults = ContentCheck.Run(index, WorldSetup.FindClasses(), options.Only);
        foreach (var fault in faults) Console.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? $"No faults in {folder}" : $"{faults.Count} faults in {folder}");
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>Wraps lines that are too long. A file that is no UTF-8 would lose letters: only the check names it.</summary>
    public static int Tidy(Options options)
    {
        string folder = WorldSetup.FindContent(options);
        int count = 0;
        foreach (string path in ContentFolder.Trees(folder, options.Only).Select(file => Path.Combine(folder, file)))
        {
            string text = File.ReadAllText(path), wrapped = new LineWrap().Wrap(text);
            // ReadAllText puts U+FFFD in place of bytes it cannot decode, and writing that back
            // would make the loss final. Such a file stays as it is and is not counted.
            if (wrapped == text || text.Contains('\uFFFD')) continue;
            File.WriteAllText(path, wrapped);
            count++;
        }
        Console.WriteLine($"Wrapped lines of {count} files in {folder}");
        return 0;
    }

    public static int Describe(string name, Options options)
    {
        if (ClassDescription.Of(name, WorldSetup.FindClasses()) is not { } description)
        {
            // The content is read only once the class lookup has failed, to tell a template's name
            // from an unknown one.
            string? file = ContentIndex.Read(WorldSetup.FindContent(options)).FileOfTemplate(name);
            throw new OptionException(file is null ? $"There is no class \"{name}\"." : $"\"{name}\" is no class; it is made in {file}.");
        }
        Console.Write(description);
        return 0;
    }
}
