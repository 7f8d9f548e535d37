/*
 * Maps each resource type to an entry made of small functions that read its value, write it and
 * tell of a change. The constructor registers them in four ways: whole numbers with a signal of
 * their own, whole numbers that share the special signal, counts by item id, and fractions. Calls
 * from outside look up the entry and hand the work to it. The entries hold no reference to the
 * resource data itself but go through Data each time.
 */
namespace Drellix.Game.PlayerData.Managers;

/// <summary>
/// Every resource of the player: the member that holds it, its width, and the signal that tells of a change. All additions
/// and all spending go through here. A sender refills its signal for each change.
/// </summary>
sealed class ResourceBook
{
    /// <summary>
    /// Filled only in the constructor. Registering a type twice would silently replace its first
    /// entry.
    /// </summary>
    readonly Dictionary<ResourceType, ResourceEntry> _entries = [];
    /// <summary>
    /// One instance serves all special and by-item resources, so a handler must read it at once and
    /// not keep it: the next change overwrites it.
    /// </summary>
    readonly SpecialResourceChangedSignal _special = new();
    readonly UserRecord _record;
    readonly SignalBus _signalBus;

    public ResourceBook(UserRecord record, SignalBus signalBus)
    {
        (_record, _signalBus) = (record, signalBus);

        // The first three have signals of their own, so a listener can follow one of them alone.
        // Coins are held in the member Gold.
        Whole(ResourceType.Coin, new CoinChangedSignal(), data => data.Gold, (data, value) => data.Gold = value);
        Whole(ResourceType.Cash, new CashChangedSignal(), data => data.Cash, (data, value) => data.Cash = value);
        Whole(ResourceType.Energy, new EnergyChangedSignal(), data => data.Energy, (data, value) => data.Energy = value);

        // These share one signal, so a listener has to look at its type to know which resource
        // changed.
        Special(ResourceType.TuningReset, data => data.TuningResetShard, (data, value) => data.TuningResetShard = value);
        Special(ResourceType.OptionChangePart, data => data.OptionChangePart, (data, value) => data.OptionChangePart = value);
        Special(ResourceType.OptionLockPart, data => data.OptionLockPart, (data, value) => data.OptionLockPart = value);
        Special(ResourceType.EvoGear, data => data.EvoGear, (data, value) => data.EvoGear = value);
        Special(ResourceType.DogTag, data => data.DogTag, (data, value) => data.DogTag = value);
        Special(ResourceType.ScratchedNote, data => data.ScratchedNote, (data, value) => data.ScratchedNote = value);
        Special(ResourceType.BrokenShard, data => data.BrokenShard, (data, value) => data.BrokenShard = value);
        Special(ResourceType.SupplyTicket, data => data.SupplyTicket, (data, value) => data.SupplyTicket = value);
        Special(ResourceType.PowerCell, data => data.PowerCell, (data, value) => data.PowerCell = value);
        Special(ResourceType.UpgradeCircuit, data => data.UpgradeCircuit, (data, value) => data.UpgradeCircuit = value);
        Special(ResourceType.BattleMedal, data => data.BattleMedal, (data, value) => data.BattleMedal = value);

        // Held as float. Only these answer to GetFraction, AddFraction and SpendFraction.
        Fraction(ResourceType.FuelResource, new FuelChangedSignal(), data => data.Fuel, (data, value) => data.Fuel = value);
        Fraction(ResourceType.CommonMetal, new CMetalChangedSignal(), data => data.CMetal, (data, value) => data.CMetal = value);
        Fraction(ResourceType.PreciousMetal, new PMetalChangedSignal(), data => data.PMetal, (data, value) => data.PMetal = value);
        Fraction(ResourceType.RawFuel, new RawFuelChangedSignal(), data => data.RawFuel, (data, value) => data.RawFuel = value);
        Fraction(ResourceType.RawCMetal, new RawCMetalChangedSignal(), data => data.RawCMetal, (data, value) => data.RawCMetal = value);
        Fraction(ResourceType.RawPMetal, new RawPMetalChangedSignal(), data => data.RawPMetal, (data, value) => data.RawPMetal = value);

        // Each holds a dictionary from item id to count, so callers must pass the id; the default
        // of -1 would be taken for an item.
        ByItem(ResourceType.MetalAlloy, data => data.MetalAlloy);
        ByItem(ResourceType.WeaponShard, data => data.WeaponShard);
        ByItem(ResourceType.DroneShard, data => data.DroneShard);
        ByItem(ResourceType.AttachmentShard, data => data.AttachmentShard);
        ByItem(ResourceType.Blueprint, data => data.Blueprint);
        ByItem(ResourceType.EvoEngine, data => data.EvoEngine);
        ByItem(ResourceType.TuningKit, data => data.TuningKit);
        ByItem(ResourceType.LimitBreakHammer, data => data.LimitBreakHammer);
        ByItem(ResourceType.Booster, data => data.Booster);
    }

    /// <summary>
    /// Read at each use, so the entries follow when the record gets other data, and need not be
    /// registered again.
    /// </summary>
    ResourceData Data => _record.Data.Resource;

    /// <summary>None for what is no amount: vehicles, staff, points.</summary>
    public ResourceEntry? Find(ResourceType type) => _entries.GetValueOrDefault(type);

    /// <summary>
    /// Throws for a type that was not registered, as Add, Spend, Set and GetFraction do; use Find
    /// where the type may be no amount. For whole numbers that are not kept by item the id is
    /// ignored.
    /// </summary>
    public int Get(ResourceType type, int id = -1) => _entries[type].Read(id);

    /// <summary>
    /// The cast gives null for a whole-number entry, hence 0.
    /// </summary>
    public float GetFraction(ResourceType type) => (_entries[type] as FractionEntry)?.Read() ?? 0;

    public void Add(ResourceType type, int number, string? where, string? details, int id = -1) => _entries[type].Add(number, id, where, details);

    public bool Spend(ResourceType type, int number, string? where, string? details, int id = -1) => _entries[type].Spend(number, id, where, details);

    /// <summary>
    /// Does nothing for a fraction, since the cast to WholeEntry fails.
    /// </summary>
    public void Set(ResourceType type, int amount, string? where, string? details) => (_entries[type] as WholeEntry)?.Set(amount, -1, where, details);

    /// <summary>Nothing for a resource that comes in whole numbers.</summary>
    public void AddFraction(ResourceType type, float number, string? where, string? details) => (Find(type) as FractionEntry)?.Add(number, where, details);

    /// <inheritdoc cref="AddFraction"/>
    public bool SpendFraction(ResourceType type, float number, string? where, string? details) =>
        Find(type) is FractionEntry entry && entry.Spend(number, where, details);

    /// <summary>Tells of a change of something that is kept elsewhere.</summary>
    public void TellSpecial(ResourceType type, int id, int change, string? where, string? details)
    {
        (_special.type, _special.ItemID, _special.ValueChange, _special.Where, _special.Details) = (type, id, change, where, details);
        // All five fields are filled before each firing, so nothing of the previous change is left
        // in the shared signal.
        _signalBus.Fire(_special);
    }

    /// <summary>
    /// The functions capture the signal given at registration, so each type refills the same one
    /// for as long as the book lives. The entry passes an item id to all three functions, and they
    /// drop it.
    /// </summary>
    void Whole<T>(ResourceType type, T signal, Func<ResourceData, int> read, Action<ResourceData, int> write) where T : AmountChangedSignal =>
        _entries[type] = new WholeEntry(_ => read(Data), (_, value) => write(Data, value), (_, change, where, details) =>
        {
            (signal.ValueChange, signal.Where, signal.Details) = (change, where, details);
            _signalBus.Fire(signal);
        });

    /// <summary>
    /// The -1 tells listeners that no single item is meant.
    /// </summary>
    void Special(ResourceType type, Func<ResourceData, int> read, Action<ResourceData, int> write) =>
        _entries[type] = new WholeEntry(_ => read(Data), (_, value) => write(Data, value),
            (_, change, where, details) => TellSpecial(type, -1, change, where, details));

    /// <summary>
    /// An item never owned has no key and reads as 0; the first write creates it. With item 7
    /// missing, reading gives 0 and writing 3 adds the pair 7 and 3. A count written back to 0
    /// keeps its key.
    /// </summary>
    void ByItem(ResourceType type, Func<ResourceData, Dictionary<int, int>> counts) =>
        _entries[type] = new WholeEntry(id => counts(Data).GetValueOrDefault(id), (id, value) => counts(Data)[id] = value,
            (id, change, where, details) => TellSpecial(type, id, change, where, details), isByItem: true);

    /// <summary>
    /// Like Whole, but with float values and without an item id, as no fraction is kept by item.
    /// </summary>
    void Fraction<T>(ResourceType type, T signal, Func<ResourceData, float> read, Action<ResourceData, float> write) where T : FractionChangedSignal =>
        _entries[type] = new FractionEntry(() => read(Data), value => write(Data, value), (change, where, details) =>
        {
            (signal.ValueChange, signal.Where, signal.Details) = (change, where, details);
            _signalBus.Fire(signal);
        });
}
