using System.Diagnostics;
using System.Text.Json.Nodes;
using Drellix.Game.Net.Messages;
using Drellix.Game.Net.Session;

namespace Drellix.Benchmarks;

/// <summary>Messages between the game and a server on the same machine: connection, JSON, session and handler, both ways.</summary>
static class MessageBenchmark
{
    const int Messages = 10_000;

    public static void Run() => Measure().GetAwaiter().GetResult();

    static async Task Measure()
    {
        await using var server = await GameServer.GameServer.Start().ConfigureAwait(false);
        // A thread of its own, as the game has.
        var game = new Thread(() => Play(server));
        game.Start();
        game.Join();
    }

    static void Play(GameServer.GameServer server)
    {
        using var world = new Engine.Scenes.World();
        Console.WriteLine($"{Messages} messages between game and server");
        for (int round = 0; round < 3; round++) Exchange(world, server);
    }

    /// <summary>In a session of its own: what the server sends before it has heard anything may answer each question.</summary>
    static void Exchange(Engine.Scenes.World world, GameServer.GameServer server)
    {
        using var session = new ZSession(new ZSocketIOChannel(new ServerSettings { Address = server.Address }));
        session.Start();
        StepUntil(world, () => session.IsActive);
        SocketClient.SetActiveSession(session);
        int answers = 0;
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Messages; i++) server.Realm.Broadcast("s12.0", new JsonObject { ["m"] = new JsonObject { ["r1"] = i } });
        var question = new CSGetLeaderBoard(0);
        question.SetCustomTimeOut(100);
        question.SendWithResponse(Count, false, null);
        StepUntil(world, () => answers >= Messages);
        Console.WriteLine($"  from the server  {Stopwatch.GetElapsedTime(start).TotalMilliseconds,7:0} ms     (reach: below 1000)");

        int before = server.Realm.Received.Length;
        start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Messages; i++) session.Send(new CSUpdateIntResource { Val = i }, important: false);
        double told = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        StepUntil(world, () => server.Realm.Received.Length >= before + Messages);
        Console.WriteLine($"  to the server    {Stopwatch.GetElapsedTime(start).TotalMilliseconds,7:0} ms, of the game's thread {told:0} ms");

        // Asks again for each answer, so that every message meets a handler.
        void Count(SCMessage _)
        {
            if (++answers < Messages) question.SendWithResponse(Count, false, null);
        }
    }

    static void StepUntil(Engine.Scenes.World world, Func<bool> condition)
    {
        while (!condition())
        {
            world.Loop.Frames(1);
            Thread.Sleep(1);
        }
    }
}
