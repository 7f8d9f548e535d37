namespace Drellix.Game.Sdk;

public static class DrellixConfig
{
    /// <summary>What holds before any value has arrived.</summary>
    static readonly DrellixRemoteConfig _usual = new();

    public static DrellixRemoteConfig RemoteConfig => World.HasCurrent ? World.Current.Part<DrellixRemoteConfig>() : _usual;
}
