/*
 * Keeps a fixed list of people and turns each into the JSON for a friend, a ranking entry, a card
 * or a chat message. The invented numbers are worked out from Code, so a person looks the same on
 * each call, apart from times and message ids. Each call builds new nodes, since a JSON node can
 * have only one parent.
 */
using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>Somebody whom the player can meet.</summary>
sealed record Other(int Code, string Name, string Country, int Avatar, int Power, int Points)
{
    /// <summary>
    /// Higher codes lie further back: 101 gives 6060 seconds before now.
    /// </summary>
    public JsonObject AsFriend() => new() { ["c1"] = Code, ["n"] = Name, ["a"] = Avatar, ["c2"] = Country, ["g"] = false, ["l"] = Now - Code * 60 };

    public JsonObject AsRanked(long value) =>
        new() { ["c"] = Code, ["n"] = Name, ["a1"] = Avatar, ["a2"] = 3 + Code % 20, ["f"] = value, ["g"] = "", ["c2"] = Country };

    public JsonObject AsCard() => new()
    {
        ["n"] = Name,
        ["c"] = Code,
        ["c2"] = Country,
        ["a1"] = Avatar,
        ["a2"] = null,
        ["l"] = 40 + Code % 50,
        ["a3"] = Points,
        ["p"] = Power,
        ["v"] = 0,
        ["s"] = new JsonArray(new JsonObject { ["i"] = 0, ["v1"] = 0, ["v2"] = 4 + Code % 9 }, new JsonObject { ["i"] = 1, ["v1"] = 1, ["v2"] = 2 + Code % 7 }),
    };

    public JsonObject Say(string text)
    {
        // Whole seconds in milliseconds, so messages within one second share a time and differ by
        // "i".
        long now = Now * 1000;
        return new()
        {
            ["i"] = Guid.NewGuid().ToString("N"), ["c"] = Code, ["n"] = Name, ["a"] = Avatar,
            ["c2"] = new JsonArray(text), ["d"] = now, ["d2"] = now
        };
    }

    public static long Now => Realm.Clock.GetUtcNow().ToUnixTimeSeconds();
}

static class World
{
    /// <summary>
    /// Sorted by falling Power, not by Points: 103 has 1020, 101 only 910.
    /// </summary>
    public static readonly Other[] Others =
    [
        new(101, "Marta", "PL", 1, 48200, 910), new(102, "Jonas", "DE", 6, 45100, 870),
        new(103, "Aiko", "JP", 12, 43900, 1020), new(104, "Rafael", "BR", 4, 39800, 640),
        new(105, "Linh", "VN", 5, 36500, 720), new(106, "Owen", "GB", 3, 31200, 530),
        new(107, "Sofia", "IT", 2, 27400, 480), new(108, "Karim", "MA", 15, 22900, 390),
        new(109, "Elena", "RO", 7, 17600, 310), new(110, "Noah", "US", 9, 12800, 220),
        new(111, "Ines", "PT", 14, 8300, 140), new(112, "Tom", "NL", 8, 4100, 60),
    ];

    /// <summary>
    /// Null for an unknown code; the first match wins, so codes must stay distinct.
    /// </summary>
    public static Other? Find(int code) => Array.Find(Others, other => other.Code == code);
}
