/*
 * Holds the player's balances: plain numbers for most currencies and materials, and maps from item
 * id to count for those that come in several kinds. Init gives the starting energy, gold and cash,
 * while Validate passes each loaded number through the checks of DataServices. Both end in
 * MakeMissing, so one of them must run before a map is used.
 */
using System.Globalization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>The amount of every currency and material. Maps count by item id.</summary>
public sealed class ResourceData : IData
{
    [Lenient] public int Energy { get; set; }
    [Lenient] public int Gold { get; set; }
    [Lenient] public int Cash { get; set; }
    [Lenient] public float Fuel { get; set; }
    [Lenient] public float CMetal { get; set; }
    [Lenient] public float PMetal { get; set; }
    [Lenient] public float RawFuel { get; set; }
    [Lenient] public float RawCMetal { get; set; }
    [Lenient] public float RawPMetal { get; set; }
    [Lenient] public int TuningResetShard { get; set; }
    [Lenient] public int OptionChangePart { get; set; }
    [Lenient] public int OptionLockPart { get; set; }
    [Lenient] public int EvoGear { get; set; }
    [Lenient] public int DogTag { get; set; }
    [Lenient] public int ScratchedNote { get; set; }
    [Lenient] public int BrokenShard { get; set; }
    [Lenient] public int SupplyTicket { get; set; }
    [Lenient] public int PowerCell { get; set; }
    [Lenient] public int UpgradeCircuit { get; set; }
    [Lenient] public int BattleMedal { get; set; }
    /// <summary>
    /// The maps start empty, apart from Booster, so an id that was never added has no entry and
    /// reading it by the plain indexer throws.
    /// </summary>
    public Dictionary<int, int> EvoEngine { get; set; }
    public Dictionary<int, int> TuningKit { get; set; }
    public Dictionary<int, int> MetalAlloy { get; set; }
    public Dictionary<int, int> WeaponShard { get; set; }
    public Dictionary<int, int> DroneShard { get; set; }
    public Dictionary<int, int> AttachmentShard { get; set; }
    public Dictionary<int, int> Blueprint { get; set; }
    public Dictionary<int, int> LimitBreakHammer { get; set; }
    public Dictionary<int, int> Booster { get; set; }

    public void Init()
    {
        (Energy, Gold, Cash) = (GameServices.ENERGY_INIT, GameServices.GOLD_INIT, GameServices.CASH_INIT);
        MakeMissing();
    }

    public void Validate()
    {
        // Energy and gold pass their starting amounts along as a second argument; the other
        // balances use the call with one.
        Energy = DataServices.Check(Energy, GameServices.ENERGY_INIT);
        Gold = DataServices.CheckCoins(Gold, GameServices.GOLD_INIT);
        Cash = DataServices.Check(Cash);
        Fuel = DataServices.Check(Fuel);
        CMetal = DataServices.Check(CMetal);
        PMetal = DataServices.Check(PMetal);
        RawFuel = DataServices.Check(RawFuel);
        RawCMetal = DataServices.Check(RawCMetal);
        RawPMetal = DataServices.Check(RawPMetal);
        TuningResetShard = DataServices.Check(TuningResetShard);
        OptionChangePart = DataServices.Check(OptionChangePart);
        OptionLockPart = DataServices.Check(OptionLockPart);
        EvoGear = DataServices.Check(EvoGear);
        DogTag = DataServices.Check(DogTag);
        ScratchedNote = DataServices.Check(ScratchedNote);
        BrokenShard = DataServices.Check(BrokenShard);
        SupplyTicket = DataServices.Check(SupplyTicket);
        PowerCell = DataServices.Check(PowerCell);
        UpgradeCircuit = DataServices.Check(UpgradeCircuit);
        BattleMedal = DataServices.Check(BattleMedal);
        // Replaces only maps that are null; the counts inside a loaded map stay as they were read.
        MakeMissing();
    }

    /// <summary>
    /// The invariant culture keeps the decimal point: fuel of 1.5 reads "F: 1.5" everywhere, where
    /// a local decimal comma would blend with the commas between the entries.
    /// </summary>
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture,
            $"E: {Energy}, G: {Gold}, C: {Cash}, F: {Fuel}, CM: {CMetal}, PM: {PMetal}, UF: {RawFuel}, UCM: {RawCMetal}, UPM: {RawPMetal}");

    void MakeMissing()
    {
        // Assigns only where the map is null, so a second call changes nothing.
        EvoEngine ??= [];
        TuningKit ??= [];
        MetalAlloy ??= [];
        WeaponShard ??= [];
        DroneShard ??= [];
        AttachmentShard ??= [];
        Blueprint ??= [];
        LimitBreakHammer ??= [];
        // One each of boosters 0, 1 and 2, given only when the map is null. A map that was emptied
        // is not null, so spent boosters are not handed out again on the next load.
        Booster ??= new Dictionary<int, int> { [0] = 1, [1] = 1, [2] = 1 };
    }
}
