// A game server on this machine, for developers: dotnet run --project tests/GameServer, then ./play --server http://localhost:11111/drellix/
using Drellix.GameServer;

// Exactly one argument that is a number counts; none, several or a word give 11111. With 0 the
// system picks a free port, which the address printed below then shows.
int port = args is [var given] && int.TryParse(given, out int number) ? number : 11111;
// Moves on with each "friend", so that the next one comes from somebody else; the realm wraps it
// round its list of people.
int friends = 0;
await using var server = await GameServer.Start(port);
Console.WriteLine($"""
    ./play --server {server.Address}
    DRELLIX_ANALYTICS_ADDRESS={server.CollectorAddress} DRELLIX_CONFIG_ADDRESS={server.CollectorAddress} ./play

    slow MS       answers so much later; 0 at once
    drop          ends all connections; the games come back by themselves
    refuse        takes no connections, or takes them again
    mute          hears everything and says nothing, or speaks again
    spoil         answers some questions late, with an error, without a payload or not at all, or all of them well again
    rubbish       sends what no server should
    keep, crash   writes the players down; ends, and starts with what was written
    forget        loses all players
    reload        has a newer copy of each player, who got 100 coins elsewhere, and says so
    mail, gift    sends one
    friend        asks for friendship
    chat TEXT     says something in all rooms
    heard         lists all messages of the games
    told          lists what games told about how they are played
    value A B     gives the value B to the setting A from the next start on
    quit
    """);
// The end of the input gives null and ends the loop like "quit"; the server is then disposed,
// which drops its connections.
while (Console.ReadLine() is { } line && line != "quit")
{
    // At most two parts, so "chat Hello there" keeps its text whole. Without an argument the last
    // word is the command itself: "chat" alone says "chat", and "slow" alone is no number and
    // gives 500.
    string[] words = line.Split(' ', 2);
    switch (words[0])
    {
        case "slow": server.Faults.Delay = int.TryParse(words[^1], out int delay) ? delay : 500; break;
        case "drop": server.Drop(); break;
        case "refuse": server.Faults.Refuses = !server.Faults.Refuses; break;
        case "mute": server.Faults.IsMute = !server.Faults.IsMute; break;
        case "spoil": server.Faults.Spoiler = server.Faults.Spoiler is null ? new Spoiler(Environment.TickCount) : null; break;
        case "rubbish": server.SendRubbish(); break;
        case "keep": server.Realm.Keep(); break;
        // The realm goes back first and the lines drop after it, so that games which reconnect at
        // once already meet the old records.
        case "crash": server.Realm.Crash(); server.Drop(); break;
        case "forget": server.Realm.ForgetPlayers(); server.Drop(); break;
        case "reload":
            foreach (var player in server.Realm.Players)
            {
                // A player without a record yet is passed over. The change carries the new total,
                // not the difference: who has 250 is set to 350.
                if (player.Copy.Record is { } record)
                    server.Realm.GoOnElsewhere(player, "c2.2", new() { ["k"] = 0, ["v"] = (int)record["d"]!["r1"]!["g"]! + 100 });
            }
            break;
        case "mail": server.Realm.SendMail(Player.Gift(type: 0, amount: 500)); break;
        case "gift": server.Realm.Give(Player.Gift(type: 0, amount: 100)); break;
        case "friend": server.Realm.SeekFriendship(friends++); break;
        case "chat": server.Realm.Say(0, words[^1]); break;
        case "heard": Console.WriteLine(string.Join(' ', server.Realm.Received)); break;
        case "told":
            foreach (var (page, message) in server.Collector.Messages) Console.WriteLine($"{page} {message.ToJsonString()}");
            break;
        // Needs exactly two words after the command; otherwise the line falls to the default and
        // is reported as unknown. The value is stored as a JSON string, also if it looks like a
        // number.
        case "value" when words[^1].Split(' ') is [var name, var value]: server.Collector.SetValue(name, value); break;
        default: Console.WriteLine($"There is no \"{words[0]}\"."); break;
    }
}
