using System.Text.Json.Nodes;

namespace Drellix.Game.Tests.Net;

/// <summary>Lists of the server that are not as they should be reach no screen.</summary>
public sealed class ServerListTests
{
    /// <summary>But for copies of the records, where the place in a list may tell what something is: they are mended as a whole.</summary>
    public static TheoryData<Type> Messages => [.. typeof(SCMessage).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(SCMessage)))
        .Where(static type => !Array.Exists(type.GetFields(), static part => part.FieldType == typeof(BasementRecord)))];

    [Theory, MemberData(nameof(Messages))]
    public void Nobody_hears_of_an_entry_that_is_missing(Type message)
    {
        object example = typeof(Json).GetMethod(nameof(Json.Example))!.MakeGenericMethod(message).Invoke(null, [])!;
        var text = JsonNode.Parse(Json.Write(example))!;
        var read = JsonNode.Parse(Json.Write(Read(message, Puncture(text.DeepClone()).ToJsonString())));
        Assert.True(JsonNode.DeepEquals(text, read), $"{read}");
    }

    [Theory]
    [InlineData("{}", "")]
    [InlineData("""{"c":null}""", "")]
    [InlineData("""{"c":[[1,2],null,[]]}""", "1 2,,")]
    public void A_mission_without_cups_keeps_its_place(string answer, string cups) =>
        Assert.Equal(cups, string.Join(',', Json.Read<SCGetMissionCup>(answer).CupCount.Select(static mission => string.Join(' ', mission))));

    static object Read(Type type, string text) => typeof(Json).GetMethod(nameof(Json.Read), [typeof(string)])!.MakeGenericMethod(type).Invoke(null, [text])!;

    /// <summary>Adds a null to each list of objects.</summary>
    static JsonNode Puncture(JsonNode node)
    {
        if (node is JsonObject parts)
            foreach (var part in parts.Select(static part => part.Value).OfType<JsonNode>()) Puncture(part);
        else if (node is JsonArray list)
        {
            foreach (var entry in list.OfType<JsonNode>()) Puncture(entry);
            if (list is [JsonObject, ..]) list.Insert(0, null);
        }
        return node;
    }
}
