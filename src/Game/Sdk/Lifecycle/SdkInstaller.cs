/*
 * Registers the settings, storage, counters and senders in the container, from which they reach
 * one another through constructors and injected fields.
 */
namespace Drellix.Game.Sdk;

/// <summary>What tells the makers how the game is played, and brings values from them.</summary>
public sealed class SdkInstaller : IInstaller
{
    public void Install(Container container)
    {
        // Without a usable address in the environment both addresses are null, and ZomedaMain then
        // ends as failed.
        container.BindMethod(_ => SdkSettings.FromEnvironment());
        container.BindAll<SdkPost>();
        container.BindAll<ZData>();
        container.Bind<ZTime>();
        container.Bind<ZDeviceInfo>();
        container.Bind<PlayerParams>();
        container.Bind<ZomedaConfigs>();
        container.Bind<PlayConsent>();
        container.Bind<MessageContext>();
        container.Bind<MessageSender>();
        container.Bind<PlayTimeCounter>();
        container.Bind<RetentionCounter>();
        container.Bind<ResourceCounter>();
        container.Bind<DWHLog>();
        container.Bind<LogAnalytic>();
        // Its OnStarted calls Init, which fetches the values before queued work runs.
        container.BindComponent<ZomedaMain>().AtStart();
        container.Bind<IClientLog, ZomedaLog>().AtStart();
    }
}
