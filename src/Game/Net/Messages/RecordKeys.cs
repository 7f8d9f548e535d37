/*
 * Translates the game's own item and resource types into the numbers that travel. The enums give
 * the numbers by position, and the converter maps member to member by name, so the game's enums
 * can be reordered without changing what is sent. Types without a counterpart become None.
 */
namespace Drellix.Game.Net.Messages;

// The numbers by which the server knows the parts of a player.

/// <summary>Amounts; those from Fuel to RawPMetal have fractions.</summary>
public enum NetworkResourceEnum
{
    None = -99,
    /// <summary>
    /// The explicit 0 restarts the count after -99; without it Gold would be -98. The others follow
    /// by position, from Energy 1 to BattleMedal 19, so inserting a member renumbers all below it.
    /// </summary>
    Gold = 0,
    Energy,
    Cash,
    Fuel,
    CMetal,
    PMetal,
    RawFuel,
    RawCMetal,
    RawPMetal,
    TuningResetShard,
    OptionChangePart,
    OptionLockPart,
    EvoGear,
    DogTag,
    ScratchedNote,
    BrokenShard,
    SupplyTicket,
    PowerCell,
    UpgradeCircuit,
    BattleMedal,
}

/// <summary>Resources that come in kinds.</summary>
public enum NetworkDictionaryResourceEnum
{
    None = -99,
    EvoEngine = 0,
    TuningKit,
    MetalAlloy,
    WeaponShard,
    DroneShard,
    AttachmentShard,
    Blueprint,
    LimitBreakHammer,
    Booster,
}

public enum NetworkItemType
{
    None = -99,
    Weapon = 0,
    Drone,
    Attachment,
    Skin,
    Vehicle,
    Mod,
}

public static class NetworkEnumConverter
{
    /// <summary>
    /// ItemType.Car, for example, goes out as Vehicle, 4. An unlisted type gives None, -99, and no
    /// exception, so the caller has to look for it.
    /// </summary>
    public static NetworkItemType ConvertToNW_ItemType(ItemType type) => type switch
    {
        ItemType.Weapon => NetworkItemType.Weapon,
        ItemType.Mod => NetworkItemType.Mod,
        ItemType.Drone => NetworkItemType.Drone,
        ItemType.Attachment => NetworkItemType.Attachment,
        ItemType.Skin => NetworkItemType.Skin,
        ItemType.Car => NetworkItemType.Vehicle,
        _ => NetworkItemType.None,
    };

    /// <summary>
    /// A new kind of resource needs a line here as well as an enum member, or it falls through to
    /// None.
    /// </summary>
    public static NetworkDictionaryResourceEnum ConvertToNW_DictionaryResource(ResourceType type) => type switch
    {
        ResourceType.MetalAlloy => NetworkDictionaryResourceEnum.MetalAlloy,
        ResourceType.WeaponShard => NetworkDictionaryResourceEnum.WeaponShard,
        ResourceType.DroneShard => NetworkDictionaryResourceEnum.DroneShard,
        ResourceType.AttachmentShard => NetworkDictionaryResourceEnum.AttachmentShard,
        ResourceType.Blueprint => NetworkDictionaryResourceEnum.Blueprint,
        ResourceType.EvoEngine => NetworkDictionaryResourceEnum.EvoEngine,
        ResourceType.TuningKit => NetworkDictionaryResourceEnum.TuningKit,
        ResourceType.LimitBreakHammer => NetworkDictionaryResourceEnum.LimitBreakHammer,
        ResourceType.Booster => NetworkDictionaryResourceEnum.Booster,
        _ => NetworkDictionaryResourceEnum.None,
    };
}
