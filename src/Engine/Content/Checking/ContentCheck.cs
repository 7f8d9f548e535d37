using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content.Checking;

/// <summary>Reads everything that content holds, on all cores, and lists every fault.</summary>
public static partial class ContentCheck
{
    /// <summary>Letters; longer ones are several words without the signs between them.</summary>
    const int LongestThaiWord = 24;

    /// <param name="only">Trees and things of files whose path begins so; their names and texts are looked through in any case.</param>
    public static IReadOnlyList<Fault> Run(ContentIndex index, ClassRegistry classes, string only = "")
    {
        var faults = new FaultList();
        foreach (var fault in index.Faults.All) faults.Add(fault);

        var tables = new TableKeys(index.Folder);
        var waiting = new ConcurrentQueue<Entry>(index.Entries.Where(entry => entry.Element.File.StartsWith(only, StringComparison.Ordinal)));
        // Threads of their own: a world belongs to its thread, and the caller may have one.
        var workers = Enumerable.Range(0, Math.Min(Environment.ProcessorCount, 1 + waiting.Count / 20)).Select(_ => new Thread(Work)).ToArray();
        foreach (var worker in workers) worker.Start();
        foreach (var worker in workers) worker.Join();

        CheckNames(index, classes, faults);
        CheckTexts(index, faults);
        CheckLines(index.Folder, only, faults);
        return Once(faults.All);

        void Work()
        {
            using var world = new World();
            var library = world.UseContent(index, classes);
            library.Faults.Heard = faults.Add;
            library.Tables = tables;
            world.Log.Written += line => Hear(line, faults);
            foreach (var fault in library.Faults.All) faults.Add(fault);
            while (waiting.TryDequeue(out var entry)) Read(entry, library, classes, faults);
        }
    }

    /// <summary>A line that many copies read is one fault, with the shortest way to it.</summary>
    static List<Fault> Once(IReadOnlyList<Fault> all) =>
        [.. all.GroupBy(fault => fault with { Chain = "" }).Select(same => same.MinBy(fault => (fault.Chain.Length, fault.Chain)))];

    static void Read(Entry entry, ContentLibrary library, ClassRegistry classes, FaultList faults)
    {
        // What still needs parameters is checked through its copies.
        if (entry.IsOpen || entry.Kind == "Legend") return;
        var type = entry.IsTree ? null : classes.Find(entry.Kind);
        try
        {
            if (entry.Element["name"] is null && entry.IsTree)
                faults.Add(new Fault(entry.Element.File, entry.Element.Line, $"a {entry.Element.Name} needs a name."));
            // Nobody copies a scene, so it need not stay.
            else if (entry.Element.Name == "Scene") ((ISceneSource)library).Build(entry.Name);
            else if (entry.IsTree) library.Template(entry.Name);
            else if (type is null) faults.Add(new Fault(entry.Element.File, entry.Element.Line, $"there is no class {entry.Kind}."));
            else if (library.Find(type, entry.Name) is Motions motions) motions.Prepare();
        }
        catch (Exception error)
        {
            faults.Add(new Fault(entry.Element.File, entry.Element.Line, $"{entry.Name}: {error.Message}"));
        }
    }

    /// <summary>Fix-ups that fail have no line of their own.</summary>
    static void Hear(Logging.LogLine line, FaultList faults)
    {
        if (line.Level == LogLevel.Error) faults.Add(new Fault("content", 0, line.Text.Split('\n')[0]));
    }

    static void CheckNames(ContentIndex index, ClassRegistry classes, FaultList faults)
    {
        var languages = index.Terms();
        var terms = languages.GetValueOrDefault(TextBook.English) ?? [];
        foreach (var source in classes.All(typeof(INameSource)))
            foreach (var (kind, name, by, asked) in NamesOf(source, index.Folder, faults))
                if (!Exists(kind, name) && !index.IsOwed(kind, name))
                    faults.Add(new Fault(by, asked, $"there is no {kind} \"{name}\", and to-make does not list it."));
        foreach (var (kind, name, file, line) in index.Owed)
            if (Exists(kind, name)) faults.Add(new Fault(file, line, $"{kind} {name} exists: take it off the list."));

        bool Exists(string kind, string name) => kind switch
        {
            "Term" => terms.ContainsKey(name),
            "Translation" => languages.Values.Count(texts => texts.GetValueOrDefault(name) == terms.GetValueOrDefault(name)) == 1,
            _ => index.Has(kind, name) || classes.Has(kind, name),
        };
    }

    /// <summary>One source that fails, for instance on a missing table, is a fault like any other.</summary>
    static ExpectedName[] NamesOf(Type source, string? folder, FaultList faults)
    {
        try
        {
            return [.. ((INameSource)Activator.CreateInstance(source, nonPublic: true)!).Names(folder)];
        }
        catch (Exception error)
        {
            faults.Add(new Fault(source.Name, 0, error.Message));
            return [];
        }
    }

    /// <summary>Every language needs the terms of the English one, with the same places for values.</summary>
    static void CheckTexts(ContentIndex index, FaultList faults)
    {
        var languages = index.Terms();
        if (!languages.TryGetValue(TextBook.English, out var english)) return;
        foreach (var (language, terms) in languages)
        {
            if (language == TextBook.English || index.IsOwed("Language", language)) continue;
            var missing = english.Keys.Where(term => !terms.ContainsKey(term)).ToArray();
            if (missing.Length > 0)
                faults.Add(new Fault($"texts/{language}", 0, $"{missing.Length} terms have no text, such as {string.Join(", ", missing.Take(5))}."));
            foreach (var (term, text) in terms)
            {
                if (english.TryGetValue(term, out var original) && ValuesOf(text) != ValuesOf(original))
                    faults.Add(new Fault($"texts/{language}", 0, $"{term} must hold the values {ValuesOf(original)} of the English text."));
                if (Breaks.LongestThaiWord(text) > LongestThaiWord)
                    faults.Add(new Fault($"texts/{language}", 0, $"{term} does not tell where its words end: run tools/mark-thai."));
            }
        }
    }

    /// <summary>Nobody sees what changes far to the right.</summary>
    static void CheckLines(string? folder, string only, FaultList faults)
    {
        foreach (string file in folder is null ? [] : ContentFolder.Trees(folder, only))
            foreach (var (i, line) in File.ReadLines(Path.Combine(folder!, file)).Index())
                if (line.Length > LineWrap.Longest)
                    faults.Add(new Fault(file, i + 1, $"the line has more than {LineWrap.Longest} letters: ./play --tidy-content wraps it."));
    }

    static string ValuesOf(string text) => string.Join(' ', ValuePlace().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal));

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex ValuePlace();
}
