namespace Drellix.Game.Net.Messages;

/// <summary>What the client sends to the game server.</summary>
[Coming]
public abstract class CSMessage
{
    /// <summary>The name under which it travels.</summary>
    public abstract string GetEvent();

    /// <param name="important">Kept and sent again until the server has confirmed it.</param>
    public void Send(bool important = false) => SocketClient.Send(this, important);
}
