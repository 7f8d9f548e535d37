namespace Drellix.Game.Sdk;

public enum FlowType { Source = 0, Sink = 1 }

/// <summary>What is counted like a resource, but is none.</summary>
public enum ExternalResourceType { Damage = 0, Tackle = 1 }

/// <summary>Tells the makers how the game is played. Nothing here ever fails for the caller.</summary>
public interface IClientLog
{
    /// <summary>A step on a way that players take.</summary>
    /// <param name="priority">Below 0 nothing is told.</param>
    void LogFunnel(string funnelName, int level, string action, int priority);

    /// <summary>A battle on the current level and difficulty.</summary>
    /// <param name="duration">Seconds.</param>
    /// <param name="status">It was won.</param>
    void LogLevel(int duration, bool status);

    /// <summary>An ad that was shown.</summary>
    /// <param name="where">The place in the game that offered it.</param>
    void LogAd(AdType adType, int level, string where);

    /// <summary>What the player gained or spent; 0 is not told.</summary>
    void LogResource(FlowType flowType, string itemType, string itemID, string currency, int amount);

    void LogExternalResourceAtCurrent(FlowType flowType, string itemType, string itemID, ExternalResourceType type, int amount);

    void LogProperty(string propertyName, string value, int priority);

    /// <summary>A property of the battle on the current level; the first battle of all tells none.</summary>
    void LogPropertyAtCurrent(string propertyName, string value, int priority);

    /// <summary>Time spent in one part of the game.</summary>
    /// <param name="sessionTime">Seconds.</param>
    void LogSessionAtFeature(int sessionTime, string feature);
}
