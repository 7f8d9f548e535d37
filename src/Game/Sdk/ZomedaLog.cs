namespace Drellix.Game.Sdk;

[Coming]
public sealed class ZomedaLog : IClientLog
{
    public void LogFunnel(string funnelName, int level, string action, int priority)
    {
    }
}
