namespace Drellix.Game.Net.Session;

/// <summary>The way of all messages to the session that the server has opened.</summary>
public static class SocketClient
{
    sealed class Line
    {
        public ZSession? Asked, Active;
        public UDPNetworkManager? Datagrams;
    }

    static Line Present => World.Current.Part<Line>();

    /// <summary>The server listens: not before it has opened the session, nor while the line is down.</summary>
    public static bool IsSessionActive => Present.Active is { IsActive: true };

    /// <summary>Asks the server for a session. A former one ends first, so that there is never more than one.</summary>
    public static void Open(ZSession session, ISessionListener listener)
    {
        var line = Present;
        line.Asked?.Dispose();
        (line.Asked, line.Active) = (session, null);
        session.AddListener(listener);
        session.Start();
    }

    /// <summary>Another one at each call while the server has opened none.</summary>
    public static string GetSessionId() => Present.Active?.SessionId ?? Guid.NewGuid().ToString();

    public static void SetActiveSession(ZSession session) => Present.Active = session;

    /// <summary>Without a session a request fails at once, and any other message is dropped.</summary>
    public static void Send(CSMessage message, bool important = false)
    {
        if (Present.Active is { } session) session.Send(message, important);
        else (message as RCSMessage)?.ThrowException();
    }

    /// <inheritdoc cref="ZSession.HoldDuring"/>
    public static Task HoldDuring(Func<Task> act) => Present.Asked is { } session ? session.HoldDuring(act) : act();

    /// <returns>None without a session.</returns>
    public static ZFuture? Send(CSMessage message, ZFuture wanted)
    {
        if (Present.Active is { } session) return session.Send(message, wanted);
        (message as RCSMessage)?.ThrowException();
        return null;
    }

    /// <summary>As a datagram, which may get lost. Nothing leaves when the settings name no address for them.</summary>
    public static void SendDatagram(CSMessage message, ServerSettings settings)
    {
        if (settings.DatagramAddress is not { } address) return;
        Present.Datagrams ??= new(World.Current, address);
        Present.Datagrams.Send(message);
    }
}
