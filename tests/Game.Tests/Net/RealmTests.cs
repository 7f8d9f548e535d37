/*
 * Puts messages straight into a Realm, without a network, and checks its answers and the copy it
 * keeps. A Device is a line whose Say hands over one message and returns what the realm has sent
 * to it since the last time, as names with statuses. A whole copy goes as c2.03 followed by its
 * base as c4.12; a single change such as c2.2 raises the count of the copy by one. An empty answer
 * means that the realm had nothing to object.
 */
using System.Text.Json.Nodes;
using Drellix.GameServer;

namespace Drellix.Game.Tests.Net;

/// <summary>To what our own server holds the game, since others may do so, too.</summary>
public sealed class RealmTests
{
    const string Base = """{"b":{"b":{"i":0,"r":1}}}""";

    readonly Realm _realm = new();

    RecordCopy Copy => _realm.Players[0].Copy;

    int Coins => (int)Copy.Record!["d"]!["r1"]!["g"]!;

    [Fact]
    public void An_older_copy_is_refused_with_its_base()
    {
        var device = LogIn();
        Assert.Equal("", device.Say("c2.03", Whole(count: 5, coins: 50)) + device.Say("c4.12", Base));
        Assert.Equal("s2.03 400", device.Say("c2.03", Whole(count: 4, coins: 40)));
        // The base carries no count of its own; it is refused because the record before it was. So
        // r stays 1 and the coins stay 50.
        Assert.Equal("s4.12 400", device.Say("c4.12", """{"b":{"b":{"i":0,"r":2}}}"""));
        Assert.Equal((50, 1), (Coins, (int)Copy.Base!["b"]!["r"]!));
    }

    [Fact]
    public void Who_was_sent_away_changes_nothing_until_he_logs_in_again()
    {
        var first = LogIn();
        first.Say("c2.03", Whole(count: 5, coins: 50));
        first.Say("c4.12", Base);
        // Another device with the same account sends the first one away. Its s0.6 waits there
        // until the next Say, which is why it stands before the 401.
        LogIn();
        Assert.Equal("s0.6 , s2.03 401", first.Say("c2.03", Whole(count: 9, coins: 90)));
        Assert.Equal("", first.Say("c2.2", """{"k":0,"v":90}"""));
        Assert.Equal(50, Coins);
        first.LogIn();
        first.Say("c2.2", """{"k":0,"v":70}""");
        // The refused copy left the count at 5 despite its 9, so this change makes it 6.
        Assert.Equal((70, 6), (Coins, Copy.Sequence));
    }

    /// <summary>What was under way when he went on elsewhere would mix both copies.</summary>
    [Fact]
    public void Who_has_gone_on_elsewhere_changes_nothing_here_before_both_copies_have_met()
    {
        var device = LogIn();
        device.Say("c2.03", Whole(count: 5, coins: 50));
        device.Say("c4.12", Base);
        _realm.GoOnElsewhere(_realm.Players[0], "c2.2", new() { ["k"] = 0, ["v"] = 60 });
        long count = Copy.Sequence;
        Assert.Equal("s0.8 ", device.Say("c2.2", """{"k":0,"v":51}"""));
        // Even a higher count does not help here. Only after asking with c1.0 and sending a copy
        // with the realm's own count are changes taken again.
        Assert.Equal("s2.03 400", device.Say("c2.03", Whole(count + 1, coins: 52)));
        Assert.Equal(60, Coins);
        device.Say("c1.0", "{}");
        device.Say("c2.03", Whole(count, coins: 60));
        device.Say("c2.2", """{"k":0,"v":61}""");
        Assert.Equal((61, count + 1), (Coins, Copy.Sequence));
    }

    /// <summary>
    /// Each row has a message, its payload, a path below d and what must stand there afterwards.
    /// The fields x, vehicle, n and TimeEnd are unknown and must be gone.
    /// </summary>
    [Theory]
    [InlineData("c2.21", """{"k":2,"v":{"7":3,"x":1}}""", "r1.m", """{"7":3}""")]
    [InlineData("c2.3", """{"i":0,"s":{"v":4,"vehicle":4,"m":[1,2]}}""", "p.g", """[{"v":4,"m":[1,2]}]""")]
    [InlineData("c2.4", """{"t":5,"v":{"i1":1,"m":2,"n":true}}""", "i.m", """[{"i1":1,"m":2}]""")]
    [InlineData("c6.0", """{"m":{"m":[{"i":0,"m":[{"l":[{"s":[1],"x":0}]}]}],"l":7,"TimeEnd":9}}""", "m2",
        """{"m":[{"i":0,"m":[{"l":[{"s":[1]}]}]}],"l":7}""")]
    public void Only_known_fields_are_kept(string name, string change, string place, string expected)
    {
        var device = LogIn();
        device.Say("c2.03", """{"n":{"o":{"s":1,"Agreed":1},"d":{"r1":{"m":{}},"p":{"g":[null]},"i":{"m":[]},"t4":{}}}}""");
        device.Say("c4.12", Base);
        Assert.Equal("""{"s":1}""", Copy.Record!["o"]!.ToJsonString());
        device.Say(name, change);
        Assert.Equal(expected, place.Split('.').Aggregate(Copy.Record["d"], static (node, field) => node![field])!.ToJsonString());
        Assert.False(Copy.Record["d"]!.AsObject().ContainsKey("t4"));
    }

    [Fact]
    public void With_the_same_seed_the_same_answers_are_spoilt()
    {
        string[] heard = Ask();
        // Forty questions with this seed meet all four outcomes: silence, an answer without
        // status, 200 and 500. Each Ask begins with a new Spoiler, so the second run must repeat
        // the first.
        Assert.Equal(["", "s1.0 ", "s1.0 200", "s1.0 500"], heard.Distinct().Order(StringComparer.Ordinal));
        Assert.Equal(heard, Ask());

        string[] Ask()
        {
            var device = LogIn();
            device.Spoils = new Spoiler(7);
            return [.. Enumerable.Range(0, 40).Select(_ => device.Say("c1.0", "{}"))];
        }
    }

    static string Whole(long count, int coins) => $$"""{"n":{"o":{"s":{{count}} },"d":{"r1":{"g":{{coins}} } } } }""";

    Device LogIn()
    {
        var device = new Device(_realm);
        device.LogIn();
        return device;
    }

    sealed class Device : GameServer.Line
    {
        readonly Realm _realm;
        readonly List<string> _heard = [];
        long _said;

        public Device(Realm realm)
        {
            _realm = realm;
            realm.Take(this, "z_cs_init_session", new() { ["sessionId"] = $"{Guid.NewGuid()}" });
        }

        public override Spoiler? Spoiler => Spoils;

        public Spoiler? Spoils { get; set; }

        public void LogIn() => Say("c0.12", """{"d":"one account"}""");

        /// <returns>What it hears since the last time, each with its status.</returns>
        public string Say(string name, string payload)
        {
            var message = JsonNode.Parse(payload)!.AsObject();
            // Numbers rise over the life of the device, also across logins.
            message["csSequence"] = ++_said;
            _realm.Take(this, name, message);
            string heard = string.Join(", ", _heard);
            _heard.Clear();
            return heard;
        }

        /// <summary>
        /// A message without c leaves nothing after the blank, as in "s1.0 ".
        /// </summary>
        public override void Send(string name, JsonObject message) => _heard.Add($"{name} {message["c"]}");
    }
}
