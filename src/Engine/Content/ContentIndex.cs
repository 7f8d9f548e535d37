using System.Collections.Concurrent;
using System.Text.Unicode;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content;

/// <summary>All named things of the content files. Reading is the same for every world, so one index can serve many.</summary>
public sealed class ContentIndex
{
    readonly ConcurrentDictionary<string, List<Entry>> _byFile = new();
    readonly ConcurrentDictionary<string, TermFile> _termFiles = new();
    readonly ConcurrentDictionary<string, List<(string Kind, string Name, string File, int Line)>> _owed = new();
    Dictionary<(string Kind, string Name), Entry> _entries = [];

    /// <summary>Reads every XML file and every list of terms below a folder, on all cores.</summary>
    public static ContentIndex Read(string folder)
    {
        var index = new ContentIndex { Folder = Path.GetFullPath(folder) };
        Parallel.ForEach(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories), index.ReadFile);
        index.Sort();
        return index;
    }

    /// <summary>From texts, for tests: pairs of file name and content.</summary>
    public static ContentIndex Of(params IEnumerable<(string File, string Text)> files)
    {
        var index = new ContentIndex();
        foreach (var (file, text) in files) index.Read(new StringReader(text), file);
        index.Sort();
        return index;
    }

    public string? Folder { get; private init; }

    internal FaultList Faults { get; } = new();

    internal IEnumerable<Entry> Entries => _entries.Values;

    internal Entry? Find(string kind, string name) => _entries.GetValueOrDefault((kind, name));

    public bool Has(string kind, string name) => _entries.ContainsKey((kind, name));

    /// <summary>The file with this template, view or scene; null when there is none.</summary>
    public string? FileOfTemplate(string name) => Find(Entry.Tree, name)?.Element.File;

    /// <summary>Whether the path of any file with content begins so.</summary>
    public bool HasFiles(string path) =>
        Entries.Select(entry => entry.Element.File).Concat(Faults.All.Select(fault => fault.File)).Any(file => file.StartsWith(path, StringComparison.Ordinal));

    public IEnumerable<string> Names(string kind) => _entries.Keys.Where(key => key.Kind == kind).Select(key => key.Name);

    /// <summary>Reads a file again after it changed; one that is gone loses its things.</summary>
    public void Reload(string file)
    {
        string name = NameOf(file);
        _byFile.TryRemove(name, out _);
        _termFiles.TryRemove(name, out _);
        _owed.TryRemove(name, out _);
        Faults.Clear();
        if (File.Exists(file)) ReadFile(file);
        Sort();
    }

    void ReadFile(string path)
    {
        if (!IsContent(NameOf(path))) return;
        try
        {
            var bytes = File.ReadAllBytes(path);
            int line = FirstBrokenLine(bytes);
            if (line > 0) Faults.Add(new Fault(NameOf(path), line, "this is no UTF-8 text. Save the file in that encoding."));
            using var text = new StreamReader(new MemoryStream(bytes));
            Read(text, NameOf(path));
        }
        catch (IOException error)
        {
            Faults.Add(new Fault(NameOf(path), 0, error.Message));
        }
    }

    /// <summary>From 1; 0 where all is UTF-8.</summary>
    static int FirstBrokenLine(ReadOnlySpan<byte> text)
    {
        if (Utf8.IsValid(text)) return 0;
        int line = 1;
        foreach (var part in text.Split((byte)'\n'))
        {
            if (!Utf8.IsValid(text[part])) break;
            line++;
        }
        return line;
    }

    void Read(TextReader text, string file)
    {
        if (file.StartsWith("to-make/"))
        {
            _owed[file] = ReadOwed(text, file);
            return;
        }
        if (file.EndsWith(".txt"))
        {
            _termFiles[file] = TermFile.Read(text, file.Split('/')[1], file, Faults);
            return;
        }
        if (Element.Read(text, file, Faults) is not { } top) return;
        var entries = (top.Name == "Content" ? top.Children : [top]).ConvertAll(element => new Entry(element));
        _byFile[file] = entries;
        foreach (var entry in entries)
            foreach (string name in entry.LostParameters)
                Faults.Add(new Fault(file, entry.Element.Line, $"no parameter can be called {name}, which each element has already."));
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

    /// <summary>What is still to make, as the files in to-make list it: a kind and a name on each line.</summary>
    internal IEnumerable<(string Kind, string Name, string File, int Line)> Owed => _owed.Values.SelectMany(list => list);

    internal bool IsOwed(string kind, string name) => Owed.Any(each => each.Kind == kind && each.Name == name);

    List<(string, string, string, int)> ReadOwed(TextReader text, string file)
    {
        var owed = new List<(string, string, string, int)>();
        for (int line = 1; text.ReadLine() is { } written; line++)
        {
            var words = written.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 2) owed.Add((words[0], words[1], file, line));
            else if (words.Length > 0) Faults.Add(new Fault(file, line, "a line is a kind and a name, such as \"Template RifleBullet\"."));
        }
        return owed;
    }

    /// <summary>All terms by language. A term that stands twice in one language is a fault.</summary>
    internal Dictionary<string, Dictionary<string, string>> Terms()
    {
        var languages = new Dictionary<string, Dictionary<string, string>>();
        foreach (var file in _termFiles.Values.OrderBy(file => file.File, StringComparer.Ordinal))
        {
            if (!languages.TryGetValue(file.Language, out var terms)) languages.Add(file.Language, terms = []);
            foreach (var (term, text, line) in file.Terms)
            {
                if (!terms.TryAdd(term, text)) Faults.Add(new Fault(file.File, line, $"\"{term}\" has a text already."));
            }
        }
        return languages;
    }

    /// <summary>XML anywhere, lists of terms in texts/LANGUAGE, what is still to make in to-make.</summary>
    static bool IsContent(string file) =>
        file.EndsWith(".xml") || (file.EndsWith(".txt") && (file.StartsWith("to-make/") || (file.StartsWith("texts/") && file.Split('/').Length > 2)));

    string NameOf(string path) => Folder is null ? path : Path.GetRelativePath(Folder, path).Replace('\\', '/');
}
