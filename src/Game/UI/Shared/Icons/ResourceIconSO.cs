/*
 * Answers what a resource or item looks like and what it is called, from its kind and, where
 * needed, its id. Things such as vehicles and weapons go to their own catalogues, and PiecesOf
 * picks one for pieces such as shards and alloys. What is left counts as basic and is read from
 * _resourceIcons at the position that GetIndexOfResourceType gives. The overload of
 * GetResourceName without an id names the kind as a whole and asks no other catalogue.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>
/// Picture and name of everything that can be a reward or a cost. Kinds that come in several ask the catalogue of their own.
/// </summary>
public sealed class ResourceIconSO
{
    /// <summary>
    /// Position is the only link between a kind and its entry. Staff reads entry 16 and
    /// AchievementPoint entry 22, so the list must hold 23 entries for the latter to be found. An
    /// entry put in between shifts the pictures, names and colours of those after it.
    /// </summary>
    [Setting("The basic resources, in the order of their positions.")] ResourceIcon[] _resourceIcons = [];
    /// <summary>
    /// Has arms of its own in the switches below, as it is no ItemResourceSO and PiecesOf could not
    /// return it.
    /// </summary>
    [Setting] TuningKitSO _tuningKitSO;
    /// <summary>
    /// From here to _limitBreakHammerSO stand the catalogues that PiecesOf hands out. They share
    /// ItemResourceSO, so one call serves them, and an override such as the single name of
    /// EvoEngineSO still applies.
    /// </summary>
    [Setting] MetalAlloySO _metalAlloySO;
    [Setting] WeaponShardSO _weaponShardSO;
    [Setting] DroneShardSO _droneShardSO;
    [Setting] AttachmentShardSO _attachmentShardSO;
    [Setting] BlueprintSO _blueprintSO;
    [Setting] EvoEngineSO _evoEngineSO;
    [Setting] LimitBreakHammerSO _limitBreakHammerSO;
    [Setting] DroneSO _droneSO;
    [Setting] WeaponSO _weaponSO;
    [Setting] VehicleSO _vehicleSO;
    [Setting] AttachmentSO _attachmentSO;
    [Setting] WeaponModSO _weaponModSO;

    /// <summary>Position among the basic resources; 0 for whatever is none of them.</summary>
    public static int GetIndexOfResourceType(ResourceType type) => type switch
    {
        >= ResourceType.Coin and <= ResourceType.RawPMetal => (int)type,
        ResourceType.Staff => 16,
        ResourceType.SupplyTicket => 17,
        ResourceType.PowerCell => 18,
        ResourceType.UpgradeCircuit => 19,
        ResourceType.BattleMedal => 20,
        ResourceType.BattlePassExp => 21,
        ResourceType.AchievementPoint => 22,
        _ => 0,
    };

    public string? GetResourceIcon(ResourceRecord record) => GetResourceIcon(record.Type, record.ItemID);

    /// <summary>
    /// Once PiecesOf finds a catalogue, its answer stands: an id unknown there gives null and not a
    /// basic picture. Mods ask for their reward picture, which falls back to the normal one. Skins
    /// have an arm of their own so that they do not fall through to the basic resources.
    /// </summary>
    public string? GetResourceIcon(ResourceType type, int itemID) => type switch
    {
        ResourceType.Vehicle => _vehicleSO.GetItemWithID(itemID),
        ResourceType.Weapon => _weaponSO.GetItemWithID(itemID),
        ResourceType.Drone => _droneSO.GetItemWithID(itemID),
        ResourceType.Attachment => _attachmentSO.GetItemWithID(itemID),
        ResourceType.TuningKit => _tuningKitSO.GetItemWithID(itemID),
        ResourceType.WeaponMod => _weaponModSO.GetResourceItemWithID(itemID),
        ResourceType.Skin => null,
        _ => PiecesOf(type) is { } pieces ? pieces.GetItemWithID(itemID) : Basic(type)?.Icon,
    };

    /// <summary>Follows the number of the kind itself, which for raw and refined resources is their position.</summary>
    public Colour GetColorResourceIcon(ResourceType type) =>
        (int)type >= 0 && (int)type < _resourceIcons.Length ? _resourceIcons[(int)type].ColorIcon : Colour.White;

    /// <summary>
    /// Mods show their normal picture here, whatever ModIcons holds for rewards. Item types without
    /// an arm give null.
    /// </summary>
    public string? GetItemIcon(ItemType itemType, int itemID) => itemType switch
    {
        ItemType.Mod => _weaponModSO.GetItemWithID(itemID),
        ItemType.Drone => _droneSO.GetItemWithID(itemID),
        ItemType.Car => _vehicleSO.GetItemWithID(itemID),
        ItemType.Weapon => _weaponSO.GetItemWithID(itemID),
        ItemType.Attachment => _attachmentSO.GetItemWithID(itemID),
        _ => null,
    };

    /// <summary>In the player's language.</summary>
    public string? GetResourceName(ResourceType type, int itemID) => type switch
    {
        ResourceType.Vehicle => _vehicleSO.GetNameWithID(itemID),
        ResourceType.Weapon => _weaponSO.GetNameWithID(itemID),
        ResourceType.Drone => _droneSO.GetNameWithID(itemID),
        ResourceType.Attachment => _attachmentSO.GetNameWithID(itemID),
        ResourceType.TuningKit => _tuningKitSO.GetNameWithID(itemID),
        ResourceType.WeaponMod => ScriptLocalization.weapon_mod,
        ResourceType.Skin => null,
        _ => PiecesOf(type) is { } pieces ? pieces.GetNameWithID(itemID) : BasicName(type),
    };

    /// <summary>Of the kind as a whole, in the player's language.</summary>
    public string? GetResourceName(ResourceType type) => type switch
    {
        ResourceType.MetalAlloy => ScriptLocalization.metal_alloy,
        ResourceType.WeaponShard => ScriptLocalization.weapon_shard,
        ResourceType.DroneShard => ScriptLocalization.drone_shard,
        ResourceType.AttachmentShard => ScriptLocalization.attachment_shard,
        ResourceType.EvoEngine => ScriptLocalization.evo_engine,
        ResourceType.Vehicle => ScriptLocalization.vehicle,
        ResourceType.Drone => ScriptLocalization.drone,
        ResourceType.Attachment => ScriptLocalization.attachment,
        ResourceType.TuningKit => ScriptLocalization.tuning_kit,
        ResourceType.LimitBreakHammer => ScriptLocalization.limit_break_hammer,
        ResourceType.WeaponMod => ScriptLocalization.weapon_mod,
        ResourceType.Skin => null,
        _ => BasicName(type),
    };

    /// <summary>The catalogue of a resource that comes in several.</summary>
    ItemResourceSO? PiecesOf(ResourceType type) => type switch
    {
        ResourceType.MetalAlloy => _metalAlloySO,
        ResourceType.WeaponShard => _weaponShardSO,
        ResourceType.DroneShard => _droneShardSO,
        ResourceType.AttachmentShard => _attachmentShardSO,
        ResourceType.Blueprint => _blueprintSO,
        ResourceType.EvoEngine => _evoEngineSO,
        ResourceType.LimitBreakHammer => _limitBreakHammerSO,
        _ => null,
    };

    /// <summary>
    /// The check of the length covers a list shorter than the positions: with 20 entries PowerCell
    /// (18) is found, while BattleMedal (20) gives null.
    /// </summary>
    ResourceIcon? Basic(ResourceType type) => GetIndexOfResourceType(type) is var index && index < _resourceIcons.Length ? _resourceIcons[index] : null;

    /// <summary>
    /// Empty, not null, where the list has no entry at the position.
    /// </summary>
    string BasicName(ResourceType type) => Basic(type) is { } basic ? LocalizationManager.GetTranslation(basic.Name) : "";
}

/// <summary>
/// Does not store its kind; its place in _resourceIcons decides that.
/// </summary>
public sealed class ResourceIcon
{
    [Setting(Names = "Icon")] public string? Icon { get; private set; }

    [Setting("Of numbers and bars of this resource.")] public Colour ColorIcon { get; private set; } = Colour.White;

    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";
}
