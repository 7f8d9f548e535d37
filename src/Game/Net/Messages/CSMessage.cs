namespace Drellix.Game.Net.Messages;

/// <summary>What the game sends to its server.</summary>
public abstract class CSMessage : ZMessage
{
    /// <param name="important">Kept and sent again until the server has confirmed it.</param>
    public void Send(bool important = false) => SocketClient.Send(this, important);
}
