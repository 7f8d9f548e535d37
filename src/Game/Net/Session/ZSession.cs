namespace Drellix.Game.Net.Session;

/// <summary>One conversation with the game server. The wire does not work yet, so it goes as if no server could be reached.</summary>
[Coming]
public class ZSession(ZSocketIOChannel channel) : IDisposable
{
    protected List<ISessionListener> Listeners { get; } = [];

    public ZSocketIOChannel Channel { get; } = channel;

    public void AddListener(ISessionListener listener) => Listeners.Add(listener);

    public virtual void Start()
    {
    }

    /// <param name="important">Kept and sent again until the server has confirmed it.</param>
    public virtual void Send(CSMessage message, bool important) => (message as RCSMessage)?.ThrowException();

    /// <summary>Closes the wire, of which the listeners hear; requests without an answer fail.</summary>
    public virtual void Dispose()
    {
        foreach (var listener in Listeners) listener.OnChannelDisconnected(this);
        GC.SuppressFinalize(this);
    }
}
