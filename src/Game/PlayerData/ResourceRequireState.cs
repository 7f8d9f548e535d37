namespace Drellix.Game.PlayerData;

/// <summary>Why something in the base can be done, or what is missing.</summary>
public enum ResourceRequireState
{
    UNKNOWN = 0,
    OK = 1,
    NOT_ENOUGH_RESOURCE = 2,
    NOT_ENOUGH_FACILITY_LEVEL = 3,
    NOT_ENOUGH_STAFF_SKILL = 4,
    NEED_UNLOCK_NODE = 5,
}
