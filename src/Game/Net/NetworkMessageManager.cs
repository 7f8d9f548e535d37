using R3;

namespace Drellix.Game.Net;

/// <summary>Keeps the server's copy of the player up to date. There is no session yet, so it only keeps the clock right.</summary>
[Coming]
public sealed class NetworkMessageManager(World world, TimeUpdater timeUpdater, UserRecordManager userRecordManager) : IInitializable, IDisposable
{
    /// <summary>Seconds of game time until the first ping and between two.</summary>
    const float FirstPing = 3, PingInterval = 10;

    IDisposable? _pings;

    public void Initialize() => _pings = world.Streams.Timer(FirstPing, PingInterval, Clock.Scaled).Subscribe(_ => timeUpdater.ValidateTimerOffline());

    /// <summary>Asks for the VIP points of the player.</summary>
    public void SendRequestGetPoint()
    {
    }

    /// <summary>Counts a change and tells the server, if there is a connection.</summary>
    public void SendSeqMess(object request, bool important) => userRecordManager.IncreaseSequence(1);

    public void Dispose() => _pings?.Dispose();
}
