using System.Runtime.InteropServices;

namespace Drellix.Game.Sdk;

/// <summary>What every message tells about this copy of the game.</summary>
public sealed class ZDeviceInfo(ZData data, ZTime time)
{
    public const string GameId = "com.zomeda.drellixblitz", GameName = "drellix blitz";

    const string FirstDateKey = "FIRST_DATE", FirstMillisKey = "CREATE_DATE", DeviceKey = "device_id";

    public static string AppVersion { get; } = typeof(ZDeviceInfo).Assembly.GetName().Version!.ToString(3);

    public static string Platform { get; } = OperatingSystem.IsWindows() ? "windows" : OperatingSystem.IsMacOS() ? "macos" : "linux";

    /// <summary>The kind of machine; its name would often be the player's own.</summary>
    public static string DeviceName { get; } = $"{Platform} {RuntimeInformation.OSArchitecture}".ToLowerInvariant();

    /// <summary>Of the device's own time zone; kept since the first run.</summary>
    public DateTime FirstLogInDateTime => data.GetOrSet(FirstDateKey, time.Now);

    public long FirstLogInMillis => data.GetOrSet(FirstMillisKey, time.CurrentTimeMillis);

    /// <summary>A random one, made at the first start: it tells nothing about the machine.</summary>
    public static string GetDeviceId()
    {
        string id = InsecureDataServices.GetString(DeviceKey, "");
        if (id.Length > 0) return id;
        id = Guid.NewGuid().ToString();
        InsecureDataServices.SetString(DeviceKey, id);
        return id;
    }

    public static int GetDevicePlatform() => 0;
}
