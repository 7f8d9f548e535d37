using System.Collections.Concurrent;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content;

/// <summary>All named things of the content files. Reading is the same for every world, so one index can serve many.</summary>
public sealed class ContentIndex
{
    readonly ConcurrentDictionary<string, List<Entry>> _byFile = new();
    Dictionary<(string Kind, string Name), Entry> _entries = [];

    /// <summary>Reads every XML file below a folder, on all cores.</summary>
    public static ContentIndex Read(string folder)
    {
        var index = new ContentIndex { Folder = Path.GetFullPath(folder) };
        Parallel.ForEach(Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories), index.ReadFile);
        index.Sort();
        return index;
    }

    /// <summary>From texts, for tests: pairs of file name and XML.</summary>
    public static ContentIndex Of(params IEnumerable<(string File, string Xml)> files)
    {
        var index = new ContentIndex();
        foreach (var (file, xml) in files) index.Read(new StringReader(xml), file);
        index.Sort();
        return index;
    }

    public string? Folder { get; private init; }

    internal FaultList Faults { get; } = new();

    internal IEnumerable<Entry> Entries => _entries.Values;

    internal Entry? Find(string kind, string name) => _entries.GetValueOrDefault((kind, name));

    public bool Has(string kind, string name) => _entries.ContainsKey((kind, name));

    public IEnumerable<string> Names(string kind) => _entries.Keys.Where(key => key.Kind == kind).Select(key => key.Name);

    /// <summary>Reads a file again after it changed; one that is gone loses its things.</summary>
    public void Reload(string file)
    {
        string name = NameOf(file);
        _byFile.TryRemove(name, out _);
        if (File.Exists(file)) ReadFile(file);
        Sort();
    }

    void ReadFile(string path)
    {
        try
        {
            using var text = File.OpenText(path);
            Read(text, NameOf(path));
        }
        catch (IOException error)
        {
            Faults.Add(new Fault(NameOf(path), 0, error.Message));
        }
    }

    void Read(TextReader text, string file)
    {
        if (Element.Read(text, file, Faults) is not { } top) return;
        _byFile[file] = (top.Name == "Content" ? top.Children : [top]).ConvertAll(element => new Entry(element));
    }

    void Sort()
    {
        var entries = new Dictionary<(string, string), Entry>();
        foreach (var entry in _byFile.OrderBy(pair => pair.Key, StringComparer.Ordinal).SelectMany(pair => pair.Value))
        {
            if (entries.TryAdd((entry.Kind, entry.Name), entry)) continue;
            var first = entries[(entry.Kind, entry.Name)].Element;
            Faults.Add(new Fault(entry.Element.File, entry.Element.Line, $"\"{entry.Name}\" exists already, at {first.File}:{first.Line}."));
        }
        _entries = entries;
    }

    string NameOf(string path) => Folder is null ? path : Path.GetRelativePath(Folder, path).Replace('\\', '/');
}
