using System.Xml.Linq;

namespace Drellix.Game.Tests.Content;

/// <summary>What the maps of levels promise, and what nobody would miss in the picture.</summary>
public sealed class LevelMapTests
{
    static readonly ClassRegistry _classes = new(typeof(DrellixGame).Assembly);

    static readonly (string File, XElement Root)[] _files = [.. Directory.GetFiles(ContentFolder.Find(), "*.xml", SearchOption.AllDirectories)
        .Select(static file => (Path.GetFileName(file), XDocument.Load(file).Root!))];

    static readonly Dictionary<string, XElement> _templates = Named("Template"), _legends = Named("Legend");

    /// <summary>A later legend may give a letter another look. One that takes its rule away leaves a trap that only lies there.</summary>
    [Fact]
    public void No_legend_takes_the_rule_from_a_letter()
    {
        var lost = new List<string>();
        foreach (var (file, map, rows) in Maps())
        {
            string[] names = ((string?)map.Attribute("legend"))?.Split(',', StringSplitOptions.TrimEntries) ?? [];
            foreach (char letter in rows.SelectMany(static row => row).Distinct())
            {
                var acts = names.Where(_legends.ContainsKey).Select(name => LooksOf(_legends[name], letter)).Where(static looks => looks.Length > 0)
                    .Select(static looks => Array.Exists(looks, Acts)).ToArray();
                if (acts.Contains(true) && !acts[^1]) lost.Add($"{file}: {letter}");
            }
        }
        Assert.Equal("", string.Join("\n", lost));
    }

    /// <summary>J is a prison and P the pad from which its prisoner flies home.</summary>
    [Fact]
    public void Whoever_is_freed_finds_his_pad_further_on()
    {
        var prisons = Maps().Where(static map => map.File.StartsWith("level-") && Highest(map.Rows, 'J') >= 0).ToArray();
        Assert.NotEmpty(prisons);
        Assert.Equal([], prisons.Where(static map => Highest(map.Rows, 'P') < Highest(map.Rows, 'J')).Select(static map => map.File));
    }

    static int Highest(string[] rows, char letter) => Array.FindLastIndex(rows, row => row.Contains(letter));

    /// <summary>The first row is the nearest to the player.</summary>
    static IEnumerable<(string File, XElement Map, string[] Rows)> Maps() =>
        from file in _files
        from map in file.Root.DescendantsAndSelf("Map")
        select (file.File, map, ((string?)map.Element("rows") ?? "")
            .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Reverse().ToArray());

    static XElement[] LooksOf(XElement legend, char letter) =>
        [.. legend.Elements("Object").Where(look => (string?)look.Attribute("char") == letter.ToString())];

    /// <summary>It, what it copies or something below it has a class of the game.</summary>
    static bool Acts(XElement thing) => thing.Descendants().Any(static part => typeof(Component).IsAssignableFrom(_classes.Find(part.Name.LocalName)))
        || thing.DescendantsAndSelf().Attributes("is").Any(static copy => _templates.TryGetValue(copy.Value, out var copied) && Acts(copied));

    static Dictionary<string, XElement> Named(string kind) =>
        _files.SelectMany(file => file.Root.DescendantsAndSelf(kind)).Where(static thing => thing.Attribute("name") is not null)
            .ToDictionary(static thing => (string)thing.Attribute("name")!);
}
