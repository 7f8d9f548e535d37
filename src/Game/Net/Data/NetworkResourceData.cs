/*
 * Converts the player's whole stock of currencies and materials between ResourceData and its JSON
 * form. Plain amounts are single numbers, and materials that come in kinds are tables from item id
 * to amount. From and ToLocal mirror each other line by line, with no limits or rounding applied,
 * so a round trip keeps each amount as it was.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>The amount of every currency and material; those that come in kinds are counted by item id.</summary>
public sealed class NetworkResourceData
{
    [JsonPropertyName("e")] public int Energy;
    [JsonPropertyName("g")] public int Gold;
    [JsonPropertyName("c")] public int Cash;
    /// <summary>
    /// Fuel, the metals and their raw forms are fractional, unlike the other single amounts. Making
    /// one of them a whole number would cut off what has been gathered in part.
    /// </summary>
    [JsonPropertyName("f")] public float Fuel;
    [JsonPropertyName("c2")] public float CMetal;
    [JsonPropertyName("p")] public float PMetal;
    [JsonPropertyName("r1")] public float RawFuel;
    [JsonPropertyName("r2")] public float RawCMetal;
    [JsonPropertyName("r3")] public float RawPMetal;
    [JsonPropertyName("t")] public int TuningResetShard;
    [JsonPropertyName("o")] public int OptionChangePart;
    [JsonPropertyName("o2")] public int OptionLockPart;
    /// <summary>
    /// The digits in the keys do not follow the order of the fields: e is Energy, e2 is EvoEngine
    /// further down, and e3 is this one. Look through the whole class before choosing a new key,
    /// since two equal keys in one class make the serializer throw.
    /// </summary>
    [JsonPropertyName("e3")] public int EvoGear;
    [JsonPropertyName("d")] public int DogTag;
    [JsonPropertyName("s")] public int ScratchedNote;
    [JsonPropertyName("b")] public int BrokenShard;
    [JsonPropertyName("s2")] public int SupplyTicket;
    [JsonPropertyName("p2")] public int PowerCell;
    [JsonPropertyName("u")] public int UpgradeCircuit;
    [JsonPropertyName("b3")] public int BattleMedal;
    /// <summary>
    /// From here on the amounts are tables. { "2": 15 } means 15 pieces of the item with id 2; JSON
    /// writes the number keys as strings. There is no initial table, so a missing key leaves null.
    /// </summary>
    [JsonPropertyName("e2")] public Dictionary<int, int>? EvoEngine;
    [JsonPropertyName("t2")] public Dictionary<int, int>? TuningKit;
    [JsonPropertyName("m")] public Dictionary<int, int>? MetalAlloy;
    [JsonPropertyName("w")] public Dictionary<int, int>? WeaponShard;
    [JsonPropertyName("d2")] public Dictionary<int, int>? DroneShard;
    [JsonPropertyName("a")] public Dictionary<int, int>? AttachmentShard;
    [JsonPropertyName("b2")] public Dictionary<int, int>? Blueprint;
    [JsonPropertyName("l")] public Dictionary<int, int>? LimitBreakHammer;
    [JsonPropertyName("b4")] public Dictionary<int, int>? Booster;

    /// <summary>
    /// A new resource needs a line in three places: its field, here and in ToLocal. Forgetting one
    /// still compiles, but the amount then arrives as 0, or a table as null.
    /// </summary>
    public static NetworkResourceData From(ResourceData local) => new()
    {
        Energy = local.Energy,
        Gold = local.Gold,
        Cash = local.Cash,
        Fuel = local.Fuel,
        CMetal = local.CMetal,
        PMetal = local.PMetal,
        RawFuel = local.RawFuel,
        RawCMetal = local.RawCMetal,
        RawPMetal = local.RawPMetal,
        TuningResetShard = local.TuningResetShard,
        OptionChangePart = local.OptionChangePart,
        OptionLockPart = local.OptionLockPart,
        EvoGear = local.EvoGear,
        DogTag = local.DogTag,
        ScratchedNote = local.ScratchedNote,
        BrokenShard = local.BrokenShard,
        SupplyTicket = local.SupplyTicket,
        PowerCell = local.PowerCell,
        UpgradeCircuit = local.UpgradeCircuit,
        BattleMedal = local.BattleMedal,
        EvoEngine = local.EvoEngine.Copy(),
        TuningKit = local.TuningKit.Copy(),
        MetalAlloy = local.MetalAlloy.Copy(),
        WeaponShard = local.WeaponShard.Copy(),
        DroneShard = local.DroneShard.Copy(),
        AttachmentShard = local.AttachmentShard.Copy(),
        Blueprint = local.Blueprint.Copy(),
        LimitBreakHammer = local.LimitBreakHammer.Copy(),
        Booster = local.Booster.Copy(),
    };

    /// <summary>
    /// The single numbers are taken as they come, so a resource that the payload lacks becomes 0.
    /// The tables go through Copy, and the ! after it checks nothing at run time.
    /// </summary>
    public ResourceData ToLocal() => new()
    {
        Energy = Energy,
        Gold = Gold,
        Cash = Cash,
        Fuel = Fuel,
        CMetal = CMetal,
        PMetal = PMetal,
        RawFuel = RawFuel,
        RawCMetal = RawCMetal,
        RawPMetal = RawPMetal,
        TuningResetShard = TuningResetShard,
        OptionChangePart = OptionChangePart,
        OptionLockPart = OptionLockPart,
        EvoGear = EvoGear,
        DogTag = DogTag,
        ScratchedNote = ScratchedNote,
        BrokenShard = BrokenShard,
        SupplyTicket = SupplyTicket,
        PowerCell = PowerCell,
        UpgradeCircuit = UpgradeCircuit,
        BattleMedal = BattleMedal,
        EvoEngine = EvoEngine.Copy()!,
        TuningKit = TuningKit.Copy()!,
        MetalAlloy = MetalAlloy.Copy()!,
        WeaponShard = WeaponShard.Copy()!,
        DroneShard = DroneShard.Copy()!,
        AttachmentShard = AttachmentShard.Copy()!,
        Blueprint = Blueprint.Copy()!,
        LimitBreakHammer = LimitBreakHammer.Copy()!,
        Booster = Booster.Copy()!,
    };
}
