/*
 * Takes the client's log calls about funnels, levels, resources, properties and sessions and drops
 * them: the bodies are empty, so nothing is kept or sent.
 */
namespace Drellix.Game.Sdk;

[Coming]
public sealed class ZomedaLog : IClientLog
{
    public void LogFunnel(string funnelName, int level, string action, int priority)
    {
    }

    public void LogLevel(int duration, bool status)
    {
    }

    public void LogExternalResourceAtCurrent(FlowType flowType, string itemType, string itemID, ExternalResourceType type, int amount)
    {
    }

    public void LogProperty(string propertyName, string value, int priority)
    {
    }

    public void LogSessionAtFeature(int sessionTime, string feature)
    {
    }
}
