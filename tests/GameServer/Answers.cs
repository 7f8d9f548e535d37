/*
 * Builds the JSON that answers a message of the game, chosen by its name and filled from the state
 * of the Player, from World.Others or from fixed values. To tries ToAnybody first and then hands
 * over to the group named before the dot; null means that there is nothing to say. Many answers
 * also change the player, so a repeated question can find a different state. Fail gives the bare
 * error answer, and Aftermath the message that follows by itself. Stored nodes are cloned on their
 * way out, because a JsonNode can have only one parent.
 */
using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>What the server says to the questions of a game. Where the game only tells something, there is no answer.</summary>
static class Answers
{
    public const int Success = 200, Invalid = 400, NotLoggedIn = 401, Trouble = 500;

    /// <summary>Also before somebody has logged in.</summary>
    public static JsonObject? ToAnybody(string name) => name switch
    {
        "c9.0" or "c9.4" => [],
        "c9.5" => new() { ["c"] = "DE" },
        "c9.12" => new() { ["s"] = true, ["c"] = Success, ["m"] = "" },
        _ => null,
    };

    /// <summary>
    /// An empty object from ToAnybody is an answer and ends the search; only null goes on to the
    /// groups. The whole part before the dot is compared, so c13.10 goes to the friends and never
    /// to c1. Groups without a line of their own, such as c4 or c7, end in AboutRest.
    /// </summary>
    public static JsonObject? To(string name, JsonObject message, Player player) => ToAnybody(name) ?? name.Split('.')[0] switch
    {
        "c1" => AboutAccount(name, message, player),
        "c10" => AboutChat(name, message, player),
        "c12" => AboutRanking(name, message, player),
        "c13" => AboutFriends(name, message, player),
        "c15" => AboutMissions(name, message, player),
        "c16" => AboutMail(name, message, player),
        _ => AboutRest(name, message, player),
    };

    /// <summary>The answer that only says that something went wrong. Some kinds of answers cannot.</summary>
    public static JsonObject? Fail(string name, int status) => name switch
    {
        "c0.2" or "c0.3" or "c0.5" or "c0.7" or "c0.12" or "c1.0" or "c1.1" or "c2.02" or "c2.03" or "c4.1" or "c4.12" or "c9.12" => new() { ["c"] = status },
        "c10.2" or "c10.4" or "c10.6" or "c10.7" or "c16.2" or "c16.3" => new() { ["s"] = status },
        "c13.2" or "c13.3" or "c13.4" or "c13.6" or "c13.7" or "c13.9" or "c13.10" => new() { ["s"] = status },
        "c6.1" or "c7.0" or "c8.3" or "c8.4" => new() { ["s"] = false },
        _ => null,
    };

    /// <summary>Somebody reacts to what the player wrote.</summary>
    public static (string Name, JsonObject Payload)? Aftermath(string name, JsonObject message) => name switch
    {
        "c10.2" => ("s10.3", new() { ["m"] = World.Others[1].Say("Hello!") }),
        "c10.4" when World.Find((int)message["r"]!) is { } other => ("s10.10",
            new() { ["m"] = other.Say("Thanks, same to you!"), ["c"] = $"talk-{other.Code}" }),
        "c10.8" => ("s10.8", new() { ["c"] = $"[{message["l"]}] {message["c"]}", ["s"] = Success }),
        // The board of a mission also tells when its week ends.
        "c15.2" => ("s15.3", new() { ["t"] = Realm.Clock.GetUtcNow().AddDays(3).ToUnixTimeSeconds() }),
        _ => null,
    };

    /// <summary>
    /// Record and Base are cloned, for the stored nodes must not become children of an answer. If
    /// one is missing, its field is null and the status is still Success.
    /// </summary>
    static JsonObject? AboutAccount(string name, JsonObject message, Player player) => name switch
    {
        "c1.0" => new() { ["s"] = player.Copy.Sequence, ["c"] = Success },
        "c1.1" => new() { ["n"] = player.Copy.Record?.DeepClone(), ["b"] = player.Copy.Base?.DeepClone(), ["c"] = Success },
        "c1.2" => new() { ["c"] = player.Code },
        _ => null,
    };

    static JsonObject? AboutChat(string name, JsonObject message, Player player)
    {
        switch (name)
        {
            // Enumerable.Reverse gives a new sequence, so the stored list keeps its order while
            // the answer starts with the last entry.
            case "c10.0": return new() { ["m"] = Copy(Enumerable.Reverse(player.Said)) };
            case "c10.1": return [];
            case "c10.2": return new() { ["s"] = Success };
            // If the partner is not found, the guard fails and the name falls through to the later
            // line for c10.4 and c10.6, which answers Invalid.
            case "c10.4" when player.Find((int)message["r"]!) is { } other:
                // Kept in the list that TalkWith returns, so that c10.5 and c10.6 find the text
                // again.
                TalkWith(player, other).Add(player.AsOther().Say((string)message["m"]!));
                return new() { ["s"] = Success };
            case "c10.5":
                // Empty talks are left out, because c10.6 creates one just by opening it, and
                // talk.Value[^1] would throw on an empty list.
                return new()
                {
                    ["c"] = new JsonArray([.. player.Talks.Where(talk => talk.Value.Count > 0)
                        .Select(talk => Summary(player.Find(talk.Key)!, talk.Value[^1]))]),
                };
            case "c10.6" when player.Find((int)message["r"]!) is { } other:
                return new() { ["c"] = $"talk-{other.Code}", ["n"] = other.Name, ["m"] = Copy(Enumerable.Reverse(TalkWith(player, other))), ["s"] = Success };
            case "c10.7":
                // Removing a talk that does not exist does nothing and is still a success.
                player.Talks.Remove((int)message["c2"]!);
                return new() { ["s"] = Success };
            case "c10.4" or "c10.6": return new() { ["s"] = Invalid };
            default: return null;
        }
    }

    static JsonObject? AboutRanking(string name, JsonObject message, Player player)
    {
        switch (name)
        {
            case "c12.0":
                // With r = 0 the board compares power. With any other number it compares the
                // points of the others with the player's achievement points.
                bool byPower = (int)message["r"]! == 0;
                return Ranking(player, other => byPower ? other.Power : other.Points, byPower ? player.Power : player.Copy.AchievementPoints);
            case "c12.1":
                int code = (int)message["c"]!;
                // The player's own code is answered from AsOther. For an unknown code d is null.
                return new() { ["d"] = (code == player.Code ? player.AsOther() : player.Find(code))?.AsCard() };
            case "c12.2":
                // Only told, so there is no answer, but the next c12.0 ranks the player by this
                // power.
                player.Power = (int)message["p"]!;
                return null;
            default: return null;
        }
    }

    static JsonObject? AboutFriends(string name, JsonObject message, Player player)
    {
        switch (name)
        {
            case "c13.0":
                // Remembers how many gifts this answer shows, because c13.10 claims just that
                // many.
                player.GiftsTold = player.Gifts.Count;
                return new()
                {
                    ["f"] = new JsonObject
                    {
                        ["f1"] = player.FriendPoints,
                        ["s1"] = new JsonObject { ["p"] = player.Bought.DeepClone() },
                        ["s2"] = -1,
                        ["l"] = 0,
                        ["d"] = player.GiftsSent,
                        ["f2"] = Copy(player.Friends),
                        ["p"] = Copy(player.Asked),
                        ["i"] = Copy(player.AskedBy),
                        ["g"] = player.Gifts.DeepClone(),
                    },
                };
            case "c13.2":
                foreach (var gift in message["a"]!.AsArray())
                {
                    // Whoever is no friend is passed over without points. Of three gifts with p =
                    // 5, one of them to a stranger, two are counted and bring 10 points.
                    if (player.Friends.Find(friend => (int)friend["c1"]! == (int)gift!["c"]!) is not { } friend) continue;
                    friend["g"] = true;
                    player.GiftsSent++;
                    player.FriendPoints += (int)gift!["p"]!;
                }
                return new() { ["s"] = Success, ["p"] = player.FriendPoints };
            case "c13.3":
                player.Friends.RemoveAll(friend => (int)friend["c1"]! == (int)message["c"]!);
                return new() { ["s"] = Success, ["f"] = Copy(player.Friends) };
            case "c13.4":
                if (player.AskedBy.Find(asking => (int)asking["c1"]! == (int)message["c"]!) is { } asking)
                {
                    // The request goes away whatever the player decides, and only a = 1 makes a
                    // friend of it. An unknown code changes nothing, and the lists come back as
                    // they are.
                    player.AskedBy.Remove(asking);
                    if ((int)message["a"]! == 1) player.Friends.Add(asking);
                }
                return new() { ["s"] = Success, ["i"] = Copy(player.AskedBy), ["f"] = Copy(player.Friends) };
            case "c13.5":
                // Part of a name is enough, in capitals or not, but a code must match as a whole:
                // 12 finds the code 12, not 123.
                string keyword = (string)message["k"]!;
                return new()
                {
                    ["p"] = FindAll(player, other => other.Name.Contains(keyword, StringComparison.OrdinalIgnoreCase) || $"{other.Code}" == keyword),
                };
            case "c13.6":
                // Checked before anything is taken, so a price above the balance leaves points and
                // goods alone. A price equal to the balance is allowed and leaves 0.
                if (player.FriendPoints < (int)message["p"]!) return new() { ["s"] = Invalid, ["p"] = player.FriendPoints };
                player.FriendPoints -= (int)message["p"]!;
                player.Buy((int)message["i"]!);
                return new() { ["s"] = Success, ["p"] = player.FriendPoints, ["s2"] = new JsonObject { ["p"] = player.Bought.DeepClone() } };
            case "c13.7":
                if (player.Find((int)message["p"]!) is { } asked) player.Asked.Add(asked.AsFriend());
                return new() { ["s"] = Success, ["p"] = Copy(player.Asked) };
            // Leaves out the friends only; those who were already asked still appear.
            case "c13.8": return new() { ["r"] = FindAll(player, other => !player.Friends.Exists(friend => (int)friend["c1"]! == other.Code)) };
            case "c13.9":
                player.Asked.RemoveAll(each => (int)each["c1"]! == (int)message["p"]!);
                return new() { ["s"] = Success, ["p"] = Copy(player.Asked) };
            case "c13.10":
                // Takes only the gifts shown by the last c13.0. If two were shown and a third came
                // later, two are claimed and the third stays. They are cloned because they still
                // belong to the Gifts array.
                player.Claimed.AddRange(player.Gifts.Take(player.GiftsTold).Select(static gift => gift!.DeepClone()));
                player.Gifts.RemoveRange(0, player.GiftsTold);
                // Without this, the next claim would take gifts that the player has not been
                // shown.
                player.GiftsTold = 0;
                player.FriendPoints += (int)message["p"]!;
                return new() { ["s"] = Success, ["p"] = player.FriendPoints };
            default: return new() { ["s"] = Success };
        }
    }

    static JsonObject? AboutMissions(string name, JsonObject message, Player player)
    {
        // A message without m counts for mission 0, and a mission without an entry starts at 0
        // points.
        int mission = (int?)message["m"] ?? 0, points = player.MissionPoints.GetValueOrDefault(mission);
        switch (name)
        {
            case "c15.0": return new() { ["p"] = points };
            case "c15.1":
                // The points are multiplied by l + 1, so l = 0 counts once: p = 10 with l = 2 adds
                // 30. The new sum is both stored and answered.
                player.MissionPoints[mission] = points += (int)message["p"]! * ((int)message["l"]! + 1);
                return new() { ["p"] = points };
            // The others take part with half their points, rounded down: 7 becomes 3.
            case "c15.2": return Ranking(player, other => other.Points / 2, points);
            case "c15.4": return new() { ["c"] = new JsonArray(new JsonArray(1, 0, 2), new JsonArray(0, 1, 0)) };
            default: return null;
        }
    }

    static JsonObject? AboutMail(string name, JsonObject message, Player player)
    {
        if (name == "c16.0") return new() { ["d"] = new JsonObject { ["s"] = Copy(player.Mails) } };
        // From here on a mail is needed, found by its m; without one the answer is Invalid and
        // nothing changes.
        if (player.Mails.Find(mail => (string)mail["m"]! == (string?)message["i"]) is not { } mail) return new() { ["s"] = Invalid };
        // c16.2 takes the gifts and keeps the mail, while the other names of this group remove it.
        if (name != "c16.2") player.Mails.Remove(mail);
        else if (!(bool)mail["s1"]!)
        {
            // Marks the gifts as taken, so a second c16.2 is still a success but adds nothing to
            // Claimed.
            mail["s1"] = true;
            player.Claimed.AddRange(mail["g"]!.AsArray().Select(static gift => gift!.DeepClone()));
        }
        return new() { ["s"] = Success };
    }

    static JsonObject? AboutRest(string name, JsonObject message, Player player)
    {
        switch (name)
        {
            case "c4.2": return new() { ["b"] = player.Copy.Base?.DeepClone() };
            case "c6.1": return new() { ["s"] = true };
            case "c7.0":
                player.Draws.Add(Fields.Keep("Draw", message["g"])!.DeepClone());
                return new() { ["s"] = true };
            // A missing record, or one without d or g, gives a null n instead of an error.
            case "c7.1": return new() { ["n"] = player.Copy.Record?["d"]?["g"]?.DeepClone() };
            case "c7.2": return new() { ["g"] = player.Draws.DeepClone() };
            case "c11.0": return new() { ["i"] = true };
            case "c14.0": return new() { ["v"] = player.VipPoints };
            default: return null;
        }
    }

    /// <param name="own">Whoever has nothing yet is not on the board.</param>
    static JsonObject Ranking(Player player, Func<Other, long> value, long own)
    {
        var ranked = World.Others.Select(other => (Who: other, Value: value(other)));
        // Added last, and the sorting below is stable, so on equal values the player stands
        // beneath the others.
        if (own > 0) ranked = ranked.Append((player.AsOther(), own));
        // Counts only those who are strictly better, so equals share the better place. With others
        // at 100, 50 and 50 and an own value of 50 the place is 2, and r2 is 100 * 2 / 4 = 50.
        int place = 1 + World.Others.Count(other => value(other) > own);
        return new()
        {
            ["m"] = new JsonObject { ["r1"] = place, ["r2"] = 100f * place / (World.Others.Length + 1), ["f"] = own },
            ["r"] = new JsonArray([.. ranked.OrderByDescending(static each => each.Value).Select(static each => each.Who.AsRanked(each.Value))]),
        };
    }

    /// <summary>
    /// Returns the stored list itself, creating it at the first talk, so whatever a caller adds is
    /// kept.
    /// </summary>
    static List<JsonObject> TalkWith(Player player, Other other) => player.Talks.TryGetValue(other.Code, out var talk) ? talk : player.Talks[other.Code] = [];

    /// <summary>
    /// Needs the last message of a talk that is not empty, with a text as the first entry of its
    /// c2.
    /// </summary>
    static JsonObject Summary(Other other, JsonObject last) => new()
    {
        ["i"] = $"talk-{other.Code}",
        ["c"] = other.Code,
        ["c2"] = other.Country,
        ["a"] = other.Avatar,
        ["n"] = other.Name,
        ["l"] = (string)last["c2"]![0]!,
        ["l2"] = (long)last["d"]!,
    };

    static JsonArray FindAll(Player player, Func<Other, bool> isWanted) => new([.. player.Town().Where(isWanted).Select(other => other.AsFriend())]);

    /// <summary>
    /// Clones each entry, because the same stored object goes into many answers, and a node that
    /// already has a parent throws when it is added to a second one.
    /// </summary>
    static JsonArray Copy(IEnumerable<JsonObject> list) => new([.. list.Select(each => each.DeepClone())]);
}
