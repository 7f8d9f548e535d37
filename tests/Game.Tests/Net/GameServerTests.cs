using System.Text.Json.Nodes;
using Drellix.GameServer;

namespace Drellix.Game.Tests.Net;

/// <summary>The game and a server that runs beside it, with a real connection between them.</summary>
public sealed class GameServerTests : StartWorld, IAsyncLifetime
{
    GameServer.GameServer _server = null!;

    UserRecord Record => World.Project.Resolve<UserRecord>();

    UserRecordManager Player => World.Project.Resolve<UserRecordManager>();

    NetworkMessageManager Network => World.Project.Resolve<NetworkMessageManager>();

    RecordCopy Copy => _server.Players[0].Copy;

    public async ValueTask InitializeAsync()
    {
        _server = await GameServer.GameServer.Start();
        World.Project.BindInstance(new ServerSettings { Address = _server.Address });
    }

    public ValueTask DisposeAsync()
    {
        Dispose();
        return _server.DisposeAsync();
    }

    [Fact]
    public void A_new_player_is_registered_and_every_change_follows()
    {
        Start();
        Player.AddCoin(70, "test");
        Player.AddFuel(2.5f, "test");
        Player.AddBooster(2, 3, "test");
        Player.SetCompleteStep(4);
        Player.SetLastBoughtEnergyTimestamp(1000);
        Settle();
        Assert.True(JsonNode.DeepEquals(JsonNode.Parse(Json.Write(new NetworkUserRecord().FetchLocal(Record))), Copy.Record), $"{Copy.Record}");
    }

    void Start()
    {
        Open("FakeLoading");
        Until(() => Steps.Texts.Contains("0.6 Begin load blueprint data..."));
        Settle();
    }

    /// <summary>Until the server has got everything.</summary>
    void Settle() => Until(() => _server.Players is [{ Copy: var copy }] && copy.Sequence == Record.Other.Sequence);

    void Until(Func<bool> condition)
    {
        long end = Environment.TickCount64 + 5000;
        while (!condition())
        {
            Assert.True(Environment.TickCount64 < end, $"Steps: {string.Join(", ", Steps.Texts)}; heard: {string.Join(" ", _server.Received)}");
            World.Loop.Frames(1);
            Thread.Sleep(2);
        }
    }
}
