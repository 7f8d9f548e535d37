/*
 * Gives each resource its own typed methods, all of which pass on to _resources with a fixed
 * ResourceType. There are three shapes: whole numbers with one balance, fractions with one
 * balance, and whole numbers kept per ID. Nothing is checked, stored or sent here, so the rules
 * for negative amounts or a balance that is too small have to be looked up in _resources. For the
 * kinds with an ID, a getter without arguments hands out the dictionary from Data.Resource, while
 * the others go through _resources.
 */
namespace Drellix.Game.PlayerData.Managers;

// Every resource by its name: read, add, spend. Where and details say why, for the statistics.

public sealed partial class UserRecordManager
{
    /// <summary>
    /// One balance for the whole player, so no ID is passed. The getters of this shape differ only
    /// in their ResourceType.
    /// </summary>
    public int GetCoin() => _resources.Get(ResourceType.Coin);

    /// <summary>
    /// Gives nothing back, so a caller that needs the new balance has to read it with the getter
    /// afterwards.
    /// </summary>
    public void AddCoin(int number, string where, string? details = null) => _resources.Add(ResourceType.Coin, number, where, details);

    /// <summary>
    /// The result is the one Spend returns. Look at it before handing out what was paid for, as
    /// nothing here throws or reports in its place.
    /// </summary>
    public bool MinusCoin(int number, string where, string? details = null) => _resources.Spend(ResourceType.Coin, number, where, details);

    /// <summary>
    /// The same resource type in which GetResourceToPlayMission prices a mission that does not
    /// exist.
    /// </summary>
    public int GetCash() => _resources.Get(ResourceType.Cash);

    public void AddCash(int number, string where, string? details = null) => _resources.Add(ResourceType.Cash, number, where, details);

    /// <summary>
    /// AddMissionTicketWithCash makes no call to this method; it records the purchase on the
    /// mission and stamps the time.
    /// </summary>
    public bool MinusCash(int number, string where, string? details = null) => _resources.Spend(ResourceType.Cash, number, where, details);

    /// <summary>
    /// Read as a whole number, unlike fuel and the metals further down, which are fractions.
    /// </summary>
    public int GetEnergy() => _resources.Get(ResourceType.Energy);

    public void AddEnergy(int number, string where, string? details = null) => _resources.Add(ResourceType.Energy, number, where, details);

    public bool MinusEnergy(int number, string where, string? details = null) => _resources.Spend(ResourceType.Energy, number, where, details);

    /// <summary>
    /// The type is called TuningReset, without the Shard of the method's name. Search for both
    /// names when following this resource. It has one balance, whereas tuning kits are kept per ID.
    /// </summary>
    public int GetTuningResetShard() => _resources.Get(ResourceType.TuningReset);

    public void AddTuningResetShard(int number, string where, string? details = null) => _resources.Add(ResourceType.TuningReset, number, where, details);

    public bool MinusTuningResetShard(int number, string where, string? details = null) => _resources.Spend(ResourceType.TuningReset, number, where, details);

    /// <summary>
    /// Option change parts and option lock parts are two types with two balances, so spending one
    /// leaves the other untouched.
    /// </summary>
    public int GetOptionChangePart() => _resources.Get(ResourceType.OptionChangePart);

    public void AddOptionChangePart(int number, string where, string? details = null) => _resources.Add(ResourceType.OptionChangePart, number, where, details);

    public bool MinusOptionChangePart(int number, string where, string? details = null) =>
        _resources.Spend(ResourceType.OptionChangePart, number, where, details);

    public int GetOptionLockPart() => _resources.Get(ResourceType.OptionLockPart);

    public void AddOptionLockPart(int number, string where, string? details = null) => _resources.Add(ResourceType.OptionLockPart, number, where, details);

    public bool MinusOptionLockPart(int number, string where, string? details = null) => _resources.Spend(ResourceType.OptionLockPart, number, where, details);

    /// <summary>
    /// Evo gear is a single balance; evo engines, which sound alike, are kept per ID.
    /// </summary>
    public int GetEvoGear() => _resources.Get(ResourceType.EvoGear);

    public void AddEvoGear(int number, string where, string? details = null) => _resources.Add(ResourceType.EvoGear, number, where, details);

    public bool MinusEvoGear(int number, string where, string? details = null) => _resources.Spend(ResourceType.EvoGear, number, where, details);

    public int GetDogTag() => _resources.Get(ResourceType.DogTag);

    public void AddDogTag(int number, string where, string? details = null) => _resources.Add(ResourceType.DogTag, number, where, details);

    public bool MinusDogTag(int number, string where, string? details = null) => _resources.Spend(ResourceType.DogTag, number, where, details);

    public int GetScratchedNote() => _resources.Get(ResourceType.ScratchedNote);

    public void AddScratchedNote(int number, string where, string? details = null) => _resources.Add(ResourceType.ScratchedNote, number, where, details);

    public bool MinusScratchedNote(int number, string where, string? details = null) => _resources.Spend(ResourceType.ScratchedNote, number, where, details);

    /// <summary>
    /// Has no ID, in contrast to the weapon, drone and attachment shards, which are counted per ID.
    /// </summary>
    public int GetBrokenShard() => _resources.Get(ResourceType.BrokenShard);

    public void AddBrokenShard(int number, string where, string? details = null) => _resources.Add(ResourceType.BrokenShard, number, where, details);

    public bool MinusBrokenShard(int number, string where, string? details = null) => _resources.Spend(ResourceType.BrokenShard, number, where, details);

    /// <summary>
    /// Not the tickets of the missions: those are worked out in GetMissionTicketsRemaining from the
    /// mission's own counters and never pass through _resources.
    /// </summary>
    public int GetSupplyTicket() => _resources.Get(ResourceType.SupplyTicket);

    public void AddSupplyTicket(int number, string where, string? details = null) => _resources.Add(ResourceType.SupplyTicket, number, where, details);

    public bool MinusSupplyTicket(int number, string where, string? details = null) => _resources.Spend(ResourceType.SupplyTicket, number, where, details);

    public int GetPowerCell() => _resources.Get(ResourceType.PowerCell);

    public void AddPowerCell(int number, string where, string? details = null) => _resources.Add(ResourceType.PowerCell, number, where, details);

    public bool MinusPowerCell(int number, string where, string? details = null) => _resources.Spend(ResourceType.PowerCell, number, where, details);

    public int GetUpgradeCircuit() => _resources.Get(ResourceType.UpgradeCircuit);

    public void AddUpgradeCircuit(int number, string where, string? details = null) => _resources.Add(ResourceType.UpgradeCircuit, number, where, details);

    public bool MinusUpgradeCircuit(int number, string where, string? details = null) => _resources.Spend(ResourceType.UpgradeCircuit, number, where, details);

    public int GetBattleMedal() => _resources.Get(ResourceType.BattleMedal);

    public void AddBattleMedal(int number, string where, string? details = null) => _resources.Add(ResourceType.BattleMedal, number, where, details);

    public bool MinusBattleMedal(int number, string where, string? details = null) => _resources.Spend(ResourceType.BattleMedal, number, where, details);

    /// <summary>
    /// From here to the raw metals the amounts are floats and go through the Fraction methods. Keep
    /// a type on one side: its getter, add and spend must all use the same family. Compare such
    /// amounts with &gt;= rather than ==, since sums of floats are rounded.
    /// </summary>
    public float GetFuel() => _resources.GetFraction(ResourceType.FuelResource);

    public void AddFuel(float number, string where, string? details = null) => _resources.AddFraction(ResourceType.FuelResource, number, where, details);

    /// <summary>
    /// Takes a float, so an int argument is widened without a cast, and a fraction such as 0.5 can
    /// be spent.
    /// </summary>
    public bool MinusFuel(float number, string where, string? details = null) => _resources.SpendFraction(ResourceType.FuelResource, number, where, details);

    /// <summary>
    /// CMetal stands for the type CommonMetal, and PMetal below for PreciousMetal.
    /// </summary>
    public float GetCMetal() => _resources.GetFraction(ResourceType.CommonMetal);

    public void AddCMetal(float number, string where, string? details = null) => _resources.AddFraction(ResourceType.CommonMetal, number, where, details);

    public bool MinusCMetal(float number, string where, string? details = null) => _resources.SpendFraction(ResourceType.CommonMetal, number, where, details);

    public float GetPMetal() => _resources.GetFraction(ResourceType.PreciousMetal);

    public void AddPMetal(float number, string where, string? details = null) => _resources.AddFraction(ResourceType.PreciousMetal, number, where, details);

    public bool MinusPMetal(float number, string where, string? details = null) => _resources.SpendFraction(ResourceType.PreciousMetal, number, where, details);

    /// <summary>
    /// The raw kinds are types of their own beside fuel and the two metals. Nothing in these
    /// methods turns one into the other: a refining step has to spend the raw amount and add the
    /// finished one in two calls.
    /// </summary>
    public float GetRawFuel() => _resources.GetFraction(ResourceType.RawFuel);

    public void AddRawFuel(float number, string where, string? details = null) => _resources.AddFraction(ResourceType.RawFuel, number, where, details);

    public bool MinusRawFuel(float number, string where, string? details = null) => _resources.SpendFraction(ResourceType.RawFuel, number, where, details);

    /// <summary>
    /// Here the type has the short name too, RawCMetal, unlike CommonMetal for the finished metal.
    /// </summary>
    public float GetRawCMetal() => _resources.GetFraction(ResourceType.RawCMetal);

    public void AddRawCMetal(float number, string where, string? details = null) => _resources.AddFraction(ResourceType.RawCMetal, number, where, details);

    public bool MinusRawCMetal(float number, string where, string? details = null) => _resources.SpendFraction(ResourceType.RawCMetal, number, where, details);

    public float GetRawPMetal() => _resources.GetFraction(ResourceType.RawPMetal);

    public void AddRawPMetal(float number, string where, string? details = null) => _resources.AddFraction(ResourceType.RawPMetal, number, where, details);

    public bool MinusRawPMetal(float number, string where, string? details = null) => _resources.SpendFraction(ResourceType.RawPMetal, number, where, details);

    /// <summary>
    /// Hands out the dictionary from Data.Resource, ID to amount, without making a copy here. Use
    /// it for reading: a change made through it would go past _resources, with no reason given for
    /// the statistics.
    /// </summary>
    public Dictionary<int, int> GetEvoEngine() => Data.Resource.EvoEngine;

    /// <summary>
    /// Shares its name with the getter above; the ID argument picks the overload that gives one
    /// amount instead of the whole dictionary.
    /// </summary>
    public int GetEvoEngine(int ID) => _resources.Get(ResourceType.EvoEngine, ID);

    /// <summary>
    /// The amount comes first and the ID second, while Add wants the ID last. Both are ints, so a
    /// swapped pair still compiles: AddEvoEngine(3, 7, where) adds 3 of ID 7, not 7 of ID 3.
    /// </summary>
    public void AddEvoEngine(int number, int ID, string where, string? details = null) => _resources.Add(ResourceType.EvoEngine, number, where, details, ID);

    /// <summary>
    /// Spends from the balance of this one ID; engines with other IDs are not named in the call and
    /// cannot make up a shortage through it.
    /// </summary>
    public bool MinusEvoEngine(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.EvoEngine, number, where, details, ID);

    public Dictionary<int, int> GetTuningKit() => Data.Resource.TuningKit;

    public int GetTuningKit(int ID) => _resources.Get(ResourceType.TuningKit, ID);

    public void AddTuningKit(int number, int ID, string where, string? details = null) => _resources.Add(ResourceType.TuningKit, number, where, details, ID);

    public bool MinusTuningKit(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.TuningKit, number, where, details, ID);

    public Dictionary<int, int> GetMetalAlloy() => Data.Resource.MetalAlloy;

    public int GetMetalAlloy(int ID) => _resources.Get(ResourceType.MetalAlloy, ID);

    public void AddMetalAlloy(int number, int ID, string where, string? details = null) => _resources.Add(ResourceType.MetalAlloy, number, where, details, ID);

    public bool MinusMetalAlloy(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.MetalAlloy, number, where, details, ID);

    /// <summary>
    /// Weapon, drone and attachment shards lie in separate dictionaries. An ID has a meaning only
    /// together with its type, so ID 4 here and ID 4 among the drone shards are different balances.
    /// </summary>
    public Dictionary<int, int> GetWeaponShard() => Data.Resource.WeaponShard;

    public int GetWeaponShard(int ID) => _resources.Get(ResourceType.WeaponShard, ID);

    public void AddWeaponShard(int number, int ID, string where, string? details = null) =>
        _resources.Add(ResourceType.WeaponShard, number, where, details, ID);

    public bool MinusWeaponShard(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.WeaponShard, number, where, details, ID);

    public Dictionary<int, int> GetDroneShard() => Data.Resource.DroneShard;

    public int GetDroneShard(int ID) => _resources.Get(ResourceType.DroneShard, ID);

    public void AddDroneShard(int number, int ID, string where, string? details = null) => _resources.Add(ResourceType.DroneShard, number, where, details, ID);

    public bool MinusDroneShard(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.DroneShard, number, where, details, ID);

    public Dictionary<int, int> GetAttachmentShard() => Data.Resource.AttachmentShard;

    public int GetAttachmentShard(int ID) => _resources.Get(ResourceType.AttachmentShard, ID);

    public void AddAttachmentShard(int number, int ID, string where, string? details = null) =>
        _resources.Add(ResourceType.AttachmentShard, number, where, details, ID);

    public bool MinusAttachmentShard(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.AttachmentShard, number, where, details, ID);

    /// <summary>
    /// The resource a player owns, not one of the injected tables whose class names end in
    /// Blueprint.
    /// </summary>
    public Dictionary<int, int> GetBlueprint() => Data.Resource.Blueprint;

    public int GetBlueprint(int ID) => _resources.Get(ResourceType.Blueprint, ID);

    public void AddBlueprint(int number, int ID, string where, string? details = null) => _resources.Add(ResourceType.Blueprint, number, where, details, ID);

    public bool MinusBlueprint(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.Blueprint, number, where, details, ID);

    public Dictionary<int, int> GetLimitBreakHammer() => Data.Resource.LimitBreakHammer;

    public int GetLimitBreakHammer(int ID) => _resources.Get(ResourceType.LimitBreakHammer, ID);

    public void AddLimitBreakHammer(int number, int ID, string where, string? details = null) =>
        _resources.Add(ResourceType.LimitBreakHammer, number, where, details, ID);

    public bool MinusLimitBreakHammer(int number, int ID, string where, string? details = null) =>
        _resources.Spend(ResourceType.LimitBreakHammer, number, where, details, ID);

    public Dictionary<int, int> GetBooster() => Data.Resource.Booster;

    public int GetBooster(int ID) => _resources.Get(ResourceType.Booster, ID);

    public void AddBooster(int number, int ID, string where, string? details = null) => _resources.Add(ResourceType.Booster, number, where, details, ID);

    /// <summary>
    /// A new kind with an ID needs the same four methods as this one. Give all of them the same
    /// type: a mixed set compiles, but would read one balance and spend another.
    /// </summary>
    public bool MinusBooster(int number, int ID, string where, string? details = null) => _resources.Spend(ResourceType.Booster, number, where, details, ID);
}
