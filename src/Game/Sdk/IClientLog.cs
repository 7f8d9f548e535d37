namespace Drellix.Game.Sdk;

public enum FlowType { Source = 0, Sink = 1 }

/// <summary>What is counted like a resource, but is none.</summary>
public enum ExternalResourceType { Damage = 0, Tackle = 1 }

/// <summary>Tells the makers how the game is played. Nothing here ever fails for the caller.</summary>
[Coming]
public interface IClientLog
{
    /// <summary>A step on a way that players take.</summary>
    /// <param name="priority">Below 0 nothing is told.</param>
    void LogFunnel(string funnelName, int level, string action, int priority);

    /// <summary>A battle on the current level and difficulty.</summary>
    /// <param name="duration">Seconds.</param>
    /// <param name="status">It was won.</param>
    void LogLevel(int duration, bool status);

    void LogExternalResourceAtCurrent(FlowType flowType, string itemType, string itemID, ExternalResourceType type, int amount);

    void LogProperty(string propertyName, string value, int priority);

    /// <summary>Time spent in one part of the game.</summary>
    /// <param name="sessionTime">Seconds.</param>
    void LogSessionAtFeature(int sessionTime, string feature);
}
