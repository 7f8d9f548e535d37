namespace Drellix.Game.Net.Session;

public interface IConnection
{
    /// <summary>As of the last look.</summary>
    bool IsNetworkConnected();
}
