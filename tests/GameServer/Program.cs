// A game server on this machine, for developers: dotnet run --project tests/GameServer, then ./play --server http://localhost:11111/drellix/
using Drellix.GameServer;

int port = args is [var given] && int.TryParse(given, out int number) ? number : 11111;
await using var server = await GameServer.Start(port);
Console.WriteLine($"""
    ./play --server {server.Address}
    DRELLIX_ANALYTICS_ADDRESS={server.CollectorAddress} DRELLIX_CONFIG_ADDRESS={server.CollectorAddress} ./play

    slow MS       answers so much later; 0 at once
    drop          ends all connections; the games come back by themselves
    refuse        takes no connections, or takes them again
    mute          hears everything and says nothing, or speaks again
    rubbish       sends what no server should
    reload        says that there is a newer copy of the player
    mail, friend  tells of a new one
    chat TEXT     says something in all rooms
    heard         lists all messages of the games
    told          lists what games told about how they are played
    value A B     gives the value B to the setting A from the next start on
    quit
    """);
while (Console.ReadLine() is { } line && line != "quit")
{
    string[] words = line.Split(' ', 2);
    switch (words[0])
    {
        case "slow": server.Faults.Delay = int.TryParse(words[^1], out int delay) ? delay : 500; break;
        case "drop": server.Drop(); break;
        case "refuse": server.Faults.Refuses = !server.Faults.Refuses; break;
        case "mute": server.Faults.IsMute = !server.Faults.IsMute; break;
        case "rubbish": server.SendRubbish(); break;
        case "reload": server.Realm.Broadcast("s0.8"); break;
        case "mail": server.Realm.Broadcast("s16.1"); break;
        case "friend": server.Realm.Broadcast("s13.71", new() { ["c"] = World.Others[0].Code }); break;
        case "chat": server.Realm.Broadcast("s10.3", new() { ["m"] = World.Others[0].Say(words[^1]) }); break;
        case "heard": Console.WriteLine(string.Join(' ', server.Realm.Received)); break;
        case "told":
            foreach (var (page, message) in server.Collector.Messages) Console.WriteLine($"{page} {message.ToJsonString()}");
            break;
        case "value" when words[^1].Split(' ') is [var name, var value]: server.Collector.SetValue(name, value); break;
        default: Console.WriteLine($"There is no \"{words[0]}\"."); break;
    }
}
