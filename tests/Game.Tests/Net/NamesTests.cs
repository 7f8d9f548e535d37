/*
 * Holds the message and payload classes of the game against names.txt: reflection turns each class
 * into a line of words, and those lines must equal the ones of the file, so a renamed class,
 * member, JSON name or event on one side alone fails.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;

namespace Drellix.Game.Tests.Net;

/// <summary>The names under which everything travels, beside a list of those that the server knows.</summary>
public sealed class NamesTests
{
    static readonly Type[] _framework =
        [typeof(CSInitSession), typeof(SCInitSession), typeof(SCCloseSession), typeof(CSSCResponse), typeof(ZPing), typeof(ZPong)];

    [Fact]
    public void All_messages_and_payloads_have_the_names_that_the_server_knows()
    {
        // The words within a line are sorted here and in Describe, and the lines at the end, so
        // order matters nowhere. An empty line would throw at line[0].
        var expected = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Net", "names.txt")).Where(line => line[0] != '#')
            .Select(line => string.Join(' ', line.Split(' ').Order()));
        var actual = typeof(ZMessage).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false, IsNested: false, IsPublic: true } && !_framework.Contains(type))
            .Where(type => type.IsSubclassOf(typeof(ZMessage)) || type.Namespace == typeof(NetworkUserRecord).Namespace)
            .Select(Describe);
        Assert.Equal(expected.Order(), actual.Order());
    }

    static string Describe(Type type)
    {
        var words = type.GetMembers(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(member => member.IsDefined(typeof(JsonPropertyNameAttribute)))
            .Select(member => $"{member.GetCustomAttribute<JsonPropertyNameAttribute>()!.Name}:{member.Name}")
            .Append(type.Name.Split('`')[0]);
        if (type.IsSubclassOf(typeof(ZMessage)))
        {
            // No object can be made of an open generic type, so object closes it. No constructor
            // runs, so GetEvent must do without what one would set.
            var closed = type.IsGenericType ? type.MakeGenericType(typeof(object)) : type;
            words = words.Append(((ZMessage)RuntimeHelpers.GetUninitializedObject(closed)).GetEvent());
        }
        return string.Join(' ', words.Order());
    }
}
