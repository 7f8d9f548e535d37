using System.Reflection;
using System.Text.RegularExpressions;

namespace Drellix.Game.Tests.Content;

/// <summary>No class waits for content that never comes: each is met in the game, or in one of the scenes for developers.</summary>
public sealed partial class NamedClassesTests
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Type[] _types = [.. ClassRegistry.TypesOf(typeof(DrellixGame).Assembly)];

    /// <summary>A class is also met in its heirs; what code makes needs no name.</summary>
    [Fact]
    public void Content_names_whatever_it_can_name()
    {
        var met = NamedByContent().Concat(MadeByCode()).ToHashSet();
        var families = Families();
        string[] idle = [.. _types.Where(static type => !type.IsAbstract && !type.ContainsGenericParameters)
            .Where(type => Array.Exists(families, family => family.IsAssignableFrom(type)))
            .Where(type => !Array.Exists(_types, heir => type.IsAssignableFrom(heir) && met.Contains(ClassRegistry.NameOf(heir))))
            .Select(static type => $"{type.Namespace}: {type.Name}").Order()];
        Assert.True(idle.Length == 0, string.Join("\n", idle));
    }

    /// <summary>What stands on objects, what settings take by a class, and what columns of tables name.</summary>
    static Type[] Families()
    {
        var members = _types.Concat(ClassRegistry.TypesOf(typeof(World).Assembly)).SelectMany(static type => type.GetMembers(Own)).ToArray();
        var settings = members.Where(static member => member.IsDefined(typeof(SettingAttribute)))
            .Select(static member => ItemOf(member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType))
            .Where(static type => type is { IsAbstract: true } && type.Namespace?.StartsWith("Drellix") == true);
        var scripts = members.SelectMany(static member => member.GetCustomAttributes<ScriptAttribute>())
            .Select(static script => script.GetType().GetGenericArguments()[0]);
        return [.. settings.Concat(scripts).Append(typeof(Component)).Distinct()];
    }

    static Type ItemOf(Type type) => type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GetGenericArguments()[^1] : type;

    static IEnumerable<string> NamedByContent()
    {
        string content = ContentFolder.Find();
        return Find(Element(), content, "*.xml").Concat(Find(Word(), content, "*.csv"));
    }

    static IEnumerable<string> MadeByCode() => Find(Making(), Path.Combine(Path.GetDirectoryName(ContentFolder.Find())!, "src", "Game"), "*.cs");

    /// <summary>Classes that only copy themselves are not met by that.</summary>
    static IEnumerable<string> Find(Regex name, string folder, string files) =>
        Directory.EnumerateFiles(folder, files, SearchOption.AllDirectories).SelectMany(file => name.Matches(File.ReadAllText(file))
            .Select(static match => match.Groups[1].Value).Where(found => found != Path.GetFileNameWithoutExtension(file)));

    [GeneratedRegex(@"(?:<|\bnew )([A-Z]\w*)")]
    private static partial Regex Element();

    [GeneratedRegex(@"(\w+)")]
    private static partial Regex Word();

    /// <summary>A singleton makes itself.</summary>
    [GeneratedRegex(@"\bnew (?=[A-Z])(\w+)|\b(?:Add|GetOrAdd|Bind\w*|Create|New|Part|PieceOf|Script)<(?<1>\w+)>"
        + @"|\b(?<1>[A-Z]\w+) \w+ = new\(|\b(?<1>\w+)\.Instance\b")]
    private static partial Regex Making();
}
