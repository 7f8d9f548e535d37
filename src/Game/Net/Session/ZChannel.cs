namespace Drellix.Game.Net.Session;

/// <summary>The way of messages to the server and back. It connects by itself, also again after a drop.</summary>
public abstract class ZChannel : IDisposable
{
    /// <summary>Hears of everything, on the thread of the game.</summary>
    public ZSession? Session { get; internal set; }

    public abstract void Start();

    /// <summary>From any thread. The message may change as soon as this returns; without a connection it is lost.</summary>
    public abstract void Send(ZMessage message);

    /// <summary>For good.</summary>
    public abstract void Disconnect();

    public void Dispose()
    {
        Disconnect();
        GC.SuppressFinalize(this);
    }
}
