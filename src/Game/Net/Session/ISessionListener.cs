namespace Drellix.Game.Net.Session;

/// <summary>Hears what becomes of the conversation with the game server.</summary>
public interface ISessionListener
{
    void OnChannelConnected(ZSession session);

    void OnChannelDisconnected(ZSession session);

    void OnChannelReconnected(ZSession session);

    void OnTimeout(ZSession session);

    void OnNewSession(ZSession session);

    void OnContinueCurrentSession(ZSession session);

    /// <summary>Before <see cref="OnNewSession"/> of the first one.</summary>
    void OnFirstSession(ZSession session);
}
