using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>
/// What the game has asked the server for and does not know the end of. It is written with the records, so that what the server
/// has done meanwhile is also made good after a restart.
/// </summary>
public sealed class OpenTrades
{
    /// <summary>Whose they are.</summary>
    [Lenient] public int PlayerCode { get; set; }

    /// <summary>Products of the friends' shop, and how often each had been bought before.</summary>
    public Dictionary<int, int> Products { get; set; } = [];

    /// <summary>By product: the friend points that are left once it is paid.</summary>
    public Dictionary<int, int> PointsLeft { get; set; } = [];

    /// <summary>Ids of mails whose gifts were claimed.</summary>
    public List<string> Mails { get; set; } = [];

    /// <summary>Gifts of friends that were claimed.</summary>
    public List<NetworkFriendGift> Gifts { get; set; } = [];

    [JsonIgnore]
    public bool AreSettled => this is { Products.Count: 0, Mails.Count: 0, Gifts.Count: 0 };

    public void Forget() => (Products, PointsLeft, Mails, Gifts) = ([], [], [], []);

    public static OpenTrades Of(UserRecordManager player, ILocalDataServices store)
    {
        var trades = store.Load<OpenTrades>();
        int code = player.GetUserCode();
        // A new player gets his number only after the login.
        if (trades.PlayerCode != 0 && trades.PlayerCode != code) trades.Forget();
        trades.PlayerCode = code;
        return trades;
    }
}
