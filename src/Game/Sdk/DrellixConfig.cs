/*
 * Gives each thread its own DrellixRemoteConfig, made with its first values when first read.
 */
namespace Drellix.Game.Sdk;

[Coming]
public static class DrellixConfig
{
    [ThreadStatic] static DrellixRemoteConfig? _remoteConfig;

    public static DrellixRemoteConfig RemoteConfig => _remoteConfig ??= new DrellixRemoteConfig();
}
