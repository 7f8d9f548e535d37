namespace Drellix.Game.DevTools.NodeMaps;

/// <summary>What a map of nodes is for.</summary>
public enum MapGenerateType
{
    TUNING,
    GUN_CRAFT,
    DRONE_CRAFT,
    VEHICLE_CRAFT,
    FACTORY_SUPPLEMENT,
    SERVICE_SUPPLEMENT,
    ATTACHMENT_CRAFT,
}
