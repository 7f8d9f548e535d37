namespace Drellix.Game.Sdk;

/// <summary>Tells the makers how the game is played. Nothing here ever fails for the caller.</summary>
[Coming]
public interface IClientLog
{
    /// <summary>A step on a way that players take.</summary>
    /// <param name="priority">Below 0 nothing is told.</param>
    void LogFunnel(string funnelName, int level, string action, int priority);
}
