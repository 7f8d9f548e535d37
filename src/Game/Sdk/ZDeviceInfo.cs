namespace Drellix.Game.Sdk;

[Coming]
public static class ZDeviceInfo
{
    const string DeviceKey = "device_id";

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
