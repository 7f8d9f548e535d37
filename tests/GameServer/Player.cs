using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>All that the server keeps of one player.</summary>
public sealed class Player(int code)
{
    public int Code => code;

    /// <summary>The records that follow those of the game.</summary>
    public RecordCopy Copy { get; } = new();

    public int VipPoints { get; set; }

    /// <summary>All gifts that came with mails and from friends, and that he has claimed.</summary>
    public List<JsonNode> Claimed { get; } = [];

    /// <summary>How often he has bought each product of the friends' shop, in all weeks.</summary>
    public Dictionary<int, int> Purchases { get; } = [];

    /// <summary>Everybody whom this player can meet.</summary>
    internal Func<IEnumerable<Other>> Town { get; set; } = static () => World.Others;

    /// <summary>What players have said in the rooms, for those who come later.</summary>
    internal List<JsonObject> Said { get; set; } = [];

    /// <summary>What was bought counts from 0 again.</summary>
    public void BeginWeek() => Bought.Clear();

    /// <summary>A mail of which his game hears as soon as it looks for some.</summary>
    public void Receive(string mail, JsonObject gift) => Mails.Add(Mail(mail, 0, "Mail", "Something for you.", "", gift.DeepClone()));

    internal void Buy(int product)
    {
        Purchases[product] = Purchases.GetValueOrDefault(product) + 1;
        Bought[$"{product}"] = (int?)Bought[$"{product}"] + 1 ?? 1;
    }

    internal int Power { get; set; }

    internal int FriendPoints { get; set; } = 50;

    internal int GiftsSent { get; set; }

    internal Dictionary<int, int> MissionPoints { get; } = [];

    internal JsonArray Draws { get; } = [];

    internal JsonObject Bought { get; } = [];

    internal List<JsonObject> Friends { get; } = [World.Others[2].AsFriend(), World.Others[5].AsFriend(), World.Others[8].AsFriend()];

    internal List<JsonObject> Asked { get; } = [];

    internal List<JsonObject> AskedBy { get; } = [World.Others[10].AsFriend()];

    internal JsonArray Gifts { get; } = [Gift(type: 0, amount: 100)];

    /// <summary>Of those gifts: how many his game knows of. A claim is for them.</summary>
    internal int GiftsTold { get; set; }

    internal List<JsonObject> Mails { get; } =
    [
        Mail("welcome", 0, "Welcome", "Good to have you with us. Here is something for the road.", "", Gift(type: 0, amount: 500), Gift(type: 1, amount: 20)),
        Mail("news", 0, "What is new", "Read what has changed.", "https://example.org/news"),
    ];

    /// <summary>What was said with each of the others, by their codes.</summary>
    internal Dictionary<int, List<JsonObject>> Talks { get; } = new() { [103] = [World.Others[2].Say("Nice run yesterday!")] };

    internal Other? Find(int code) => Town().FirstOrDefault(other => other.Code == code);

    /// <summary>As others see him.</summary>
    internal Other AsOther()
    {
        var info = Copy.Record?["i"];
        return new Other(Code, (string?)info?["d"] ?? "Player", "DE", (int?)info?["a"] ?? 0, Power, Copy.AchievementPoints);
    }

    public static JsonObject Gift(int type, int amount, int item = -1) => new() { ["t"] = type, ["i"] = item, ["a"] = amount, ["l"] = 0 };

    internal static JsonObject Mail(string id, int type, string title, string text, string link, params JsonNode[] gifts) => new()
    {
        ["m"] = id,
        ["t1"] = type,
        ["s1"] = false,
        ["t2"] = title,
        ["c1"] = text,
        ["h"] = link,
        ["s2"] = Other.Now,
        ["g"] = new JsonArray(gifts),
    };
}
