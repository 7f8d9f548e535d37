namespace Drellix.Game.Net.Session;

/// <summary>The way of all messages to the session that the server has opened.</summary>
public static class SocketClient
{
    sealed class Line
    {
        public ZSession? Asked, Active;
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

    public static void SetActiveSession(ZSession session) => Present.Active = session;

    /// <summary>Without a session a request fails at once, and any other message is dropped.</summary>
    public static void Send(CSMessage message, bool important = false)
    {
        if (Present.Active is { } session) session.Send(message, important);
        else (message as RCSMessage)?.ThrowException();
    }
}
