/*
 * Converts the garage between the game's classes and their JSON form. NetworkInventoryData goes
 * through six lists and hands each item to the class for its kind. Attachments, guns, drones and
 * vehicles share five fields, which two generic helpers in NetworkUpgradableItem fill for the type
 * asked for, and the derived class then adds its own. Mods, skins and the parts of a vehicle stand
 * outside that hierarchy and copy their fields directly.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>Everything owned in the garage.</summary>
public sealed class NetworkInventoryData
{
    [JsonPropertyName("v")] public List<NetworkConstrainUpgradableItem>? Vhcs;
    [JsonPropertyName("w")] public List<NetworkRollStatItem>? Wps;
    [JsonPropertyName("m")] public List<NetworkSubUpgradableItem>? Mods;
    [JsonPropertyName("d")] public List<NetworkRollStatItem>? Drns;
    [JsonPropertyName("a")] public List<NetworkUpgradableItem>? Atchs;
    [JsonPropertyName("s")] public List<NetworkRegularItem>? Skins;

    /// <summary>
    /// The class named in each line decides how much is kept. NetworkUpgradableItem.From would also
    /// accept a drone, but would drop its strengthening level and rolled options.
    /// </summary>
    public static NetworkInventoryData From(InventoryData local) => new()
    {
        Vhcs = local.Vehicles.Each(NetworkConstrainUpgradableItem.From),
        Wps = local.Weapons.Each(NetworkRollStatItem.From),
        Mods = local.Mods.Each(NetworkSubUpgradableItem.From),
        Drns = local.Drones.Each(NetworkRollStatItem.From),
        Atchs = local.Attachments.Each(NetworkUpgradableItem.From),
        Skins = local.Skins.Each(NetworkRegularItem.From),
    };

    /// <summary>
    /// The element type of each list picks the ToLocal that runs: guns and drones reach the one in
    /// NetworkRollStatItem, attachments the one in the base class.
    /// </summary>
    public InventoryData ToLocal() => new()
    {
        Vehicles = Vhcs.Each(item => item.ToLocal()),
        Weapons = Wps.Each(item => item.ToLocal()),
        Mods = Mods.Each(item => item.ToLocal()),
        Drones = Drns.Each(item => item.ToLocal()),
        Attachments = Atchs.Each(item => item.ToLocal()),
        Skins = Skins.Each(item => item.ToLocal()),
    };
}

/// <summary>An attachment; the base of vehicles, guns and drones.</summary>
public class NetworkUpgradableItem
{
    [JsonPropertyName("i")] public int ID;
    /// <summary>
    /// Is MapID in the local class. ID and MID are both plain numbers, so swapping them would go
    /// unnoticed by the compiler.
    /// </summary>
    [JsonPropertyName("m")] public int MID;
    [JsonPropertyName("l1")] public int Lvl;
    [JsonPropertyName("n")] public bool New;
    /// <summary>
    /// Is BreakLimit in the local class. Level and limit share a first letter, so their keys are l1
    /// and l2.
    /// </summary>
    [JsonPropertyName("l2")] public int Limit;

    public static NetworkUpgradableItem From(UpgradableItem local) => ConvertUpgradableItemToNetwork<NetworkUpgradableItem>(local);

    /// <summary>
    /// Is not virtual. Called through a variable of this base type, a vehicle gives a plain
    /// UpgradableItem without fittings, tuning or passives, so call it on the derived type.
    /// </summary>
    public UpgradableItem ToLocal() => ConvertUpgradableItemToClient<UpgradableItem>();

    /// <summary>What all kinds have in common.</summary>
    protected static T ConvertUpgradableItemToNetwork<T>(UpgradableItem local) where T : NetworkUpgradableItem, new() =>
        new() { ID = local.ID, MID = local.MapID, Lvl = local.Level, New = local.IsNew, Limit = local.BreakLimit };

    /// <inheritdoc cref="ConvertUpgradableItemToNetwork"/>
    protected T ConvertUpgradableItemToClient<T>() where T : UpgradableItem, new() =>
        new() { ID = ID, MapID = MID, Level = Lvl, IsNew = New, BreakLimit = Limit };
}

/// <summary>A drone, or a gun of the older kind, with its rolled options.</summary>
public sealed class NetworkRollStatItem : NetworkUpgradableItem
{
    [JsonPropertyName("s")] public int StrengtheningLevel;
    /// <summary>
    /// Begins empty, so an item whose payload lacks the key counts as one without options.
    /// </summary>
    [JsonPropertyName("r")] public List<NetworkRollStat>? RollStats = [];

    public static NetworkRollStatItem From(RollStatsUpgradableItem local)
    {
        // The helper creates the derived type itself with the shared fields already set, so just
        // the two fields of this class are left to fill.
        var item = ConvertUpgradableItemToNetwork<NetworkRollStatItem>(local);
        item.StrengtheningLevel = local.StrengtheningLevel;
        item.RollStats = local.RollStats.Each(NetworkRollStat.From);
        return item;
    }

    /// <summary>
    /// Hides the base method and does not override it, so it runs only where the item is declared
    /// as NetworkRollStatItem.
    /// </summary>
    public new RollStatsUpgradableItem ToLocal()
    {
        var item = ConvertUpgradableItemToClient<RollStatsUpgradableItem>();
        item.StrengtheningLevel = StrengtheningLevel;
        item.RollStats = RollStats.Each(stat => stat.ToLocal());
        return item;
    }
}

public sealed class NetworkRollStat
{
    [JsonPropertyName("i")] public int ID;
    [JsonPropertyName("v")] public int Val;
    [JsonPropertyName("a")] public bool Avail;
    [JsonPropertyName("l")] public bool Locked;

    public static NetworkRollStat From(RollStat local) => new() { ID = local.ID, Val = local.Value, Avail = local.Available, Locked = local.Locked };

    public RollStat ToLocal() => new() { ID = ID, Value = Val, Available = Avail, Locked = Locked };
}

/// <summary>A vehicle with what is fitted on it, its tuning and its passives.</summary>
public sealed class NetworkConstrainUpgradableItem : NetworkUpgradableItem
{
    [JsonPropertyName("e")] public int EvoLvl;
    /// <summary>
    /// Begins as a set of fittings with nothing in it, so a payload without this key describes a
    /// bare vehicle and not one whose fittings are null.
    /// </summary>
    [JsonPropertyName("c")] public NetworkConstrainMapItem? Constrain = new();

    /// <summary>Nodes of the older tuning.</summary>
    [JsonPropertyName("l")] public List<int>? ListNodeID = [];
    /// <summary>
    /// The keys l, l1 and l2 are taken by ListNodeID and by the inherited level and limit. Base and
    /// derived fields share one JSON object, so this one is l3.
    /// </summary>
    [JsonPropertyName("l3")] public List<NetworkTuningNodeItem>? ListNode = [];

    /// <summary>Each vehicle begins with the first one.</summary>
    [JsonPropertyName("p")] public List<NetworkPassiveItem>? Passives = [new() { IsNew = true }];

    /// <summary>
    /// Requires a local Constrain that is not null, because NetworkConstrainMapItem.From reads it
    /// at once.
    /// </summary>
    public static NetworkConstrainUpgradableItem From(ConstrainUpgradableItem local)
    {
        var item = ConvertUpgradableItemToNetwork<NetworkConstrainUpgradableItem>(local);
        item.EvoLvl = local.EvoLevel;
        item.Constrain = NetworkConstrainMapItem.From(local.Constrain);
        item.ListNodeID = local.ListNodeID.Copy();
        item.ListNode = local.ListNode.Each(NetworkTuningNodeItem.From);
        // Replaces the initial list and does not add to it, so the passive that a new object
        // begins with does not appear twice.
        item.Passives = local.Passives.Each(NetworkPassiveItem.From);
        return item;
    }

    public new ConstrainUpgradableItem ToLocal()
    {
        var item = ConvertUpgradableItemToClient<ConstrainUpgradableItem>();
        item.EvoLevel = EvoLvl;
        // Constrain can be null if the payload says so, and the local vehicle then has null too.
        item.Constrain = Constrain?.ToLocal()!;
        item.ListNodeID = ListNodeID.Copy();
        item.ListNode = ListNode.Each(node => node.ToLocal());
        // When the payload had no passives key, this list still holds the initial entry: ID 0,
        // level 0, marked as new.
        item.Passives = Passives.Each(passive => passive.ToLocal());
        return item;
    }
}

/// <summary>What is fitted on a vehicle, by map ids; -1 for none.</summary>
public sealed class NetworkConstrainMapItem
{
    /// <summary>
    /// Without the initial value a payload that lacks the key would give 0, which reads as an id
    /// and not as nothing fitted. The same holds for the drone and the skin.
    /// </summary>
    [JsonPropertyName("w")] public int WpMID = -1;
    [JsonPropertyName("d")] public int DrnMID = -1;
    [JsonPropertyName("a")] public List<int>? AtchMIDs = [];
    [JsonPropertyName("m")] public List<int>? ModWeaponMIDs = [];
    [JsonPropertyName("s")] public int SkinID = -1;

    public static NetworkConstrainMapItem From(ConstrainMapItem local) => new()
    {
        WpMID = local.WeaponMapID,
        DrnMID = local.DroneMapID,
        AtchMIDs = local.AttachmentMapIDs.Copy(),
        ModWeaponMIDs = local.ModMapIDs.Copy(),
        SkinID = local.SkinID,
    };

    /// <summary>
    /// A missing list of attachments or mods becomes an empty one here, so the local lists are not
    /// null. The three single ids pass unchanged, -1 included.
    /// </summary>
    public ConstrainMapItem ToLocal() => new()
    {
        WeaponMapID = WpMID,
        DroneMapID = DrnMID,
        AttachmentMapIDs = AtchMIDs.Copy() ?? [],
        ModMapIDs = ModWeaponMIDs.Copy() ?? [],
        SkinID = SkinID,
    };
}

public sealed class NetworkPassiveItem
{
    [JsonPropertyName("i1")] public int ID;
    [JsonPropertyName("l")] public int Level;
    [JsonPropertyName("i2")] public bool IsNew;

    public static NetworkPassiveItem From(PassiveItem local) => new() { ID = local.ID, Level = local.Level, IsNew = local.IsNew };

    public PassiveItem ToLocal() => new() { ID = ID, Level = Level, IsNew = IsNew };
}

/// <summary>
/// A tuning node together with its level, where ListNodeID knows only the ids.
/// </summary>
public sealed class NetworkTuningNodeItem
{
    [JsonPropertyName("i")] public int ID;
    [JsonPropertyName("l")] public int Level;

    public static NetworkTuningNodeItem From(TuningNodeItem local) => new() { ID = local.ID, Level = local.Level };

    public TuningNodeItem ToLocal() => new() { ID = ID, Level = Level };
}

/// <summary>A weapon mod.</summary>
public sealed class NetworkSubUpgradableItem
{
    [JsonPropertyName("i1")] public int ID;
    [JsonPropertyName("m")] public int MapID;
    [JsonPropertyName("l")] public int Level;
    [JsonPropertyName("s")] public int SubLevel;
    [JsonPropertyName("i2")] public bool IsNew;

    /// <summary>
    /// Copies its fields by itself, as a mod has a sub level and no break limit and so does not fit
    /// the shared helpers of NetworkUpgradableItem.
    /// </summary>
    public static NetworkSubUpgradableItem From(SubUpgradableItem local) =>
        new() { ID = local.ID, MapID = local.MapID, Level = local.Level, SubLevel = local.SubLevel, IsNew = local.IsNew };

    public SubUpgradableItem ToLocal() => new() { ID = ID, MapID = MapID, Level = Level, SubLevel = SubLevel, IsNew = IsNew };
}

/// <summary>A skin.</summary>
public sealed class NetworkRegularItem
{
    [JsonPropertyName("i")] public int ID;
    [JsonPropertyName("n")] public bool New;

    public static NetworkRegularItem From(RegularItem local) => new() { ID = local.ID, New = local.IsNew };

    /// <summary>
    /// The mark is called New here and IsNew in the local class, so the two have to be paired by
    /// hand.
    /// </summary>
    public RegularItem ToLocal() => new() { ID = ID, IsNew = New };
}
