namespace Drellix.Game.App.Scenes;

/// <summary>What the things of an account from before the weapon mods are worth today, at the prices of then. It changes nothing.</summary>
public sealed class OldAccountWorth
{
    const int MostShown = 123_456_789, LeastCash = 300, LeastCoins = 2000;

    /// <summary>Old coins for a new one.</summary>
    public const int OldCoinsPerCoin = 20;

    /// <summary>Cash for the second unlocked slot beside the first, and for the third.</summary>
    static readonly int[] _slotWorth = [0, 0, 0, 1500, 4500];

    /// <summary>Cash for each.</summary>
    static readonly (ResourceType Type, int ID, int Rate)[] _cashRates =
    [
        (ResourceType.OptionChangePart, 0, 60), (ResourceType.EvoGear, 0, 15), (ResourceType.LimitBreakHammer, 0, 3000),
        (ResourceType.Blueprint, 1, 12), (ResourceType.Blueprint, 2, 16), (ResourceType.Blueprint, 3, 48), (ResourceType.Blueprint, 4, 120),
        (ResourceType.WeaponShard, 0, 29),
    ];

    /// <summary>Coins for each evolution engine, by its id.</summary>
    static readonly int[] _engineRates = [11, 45, 175, 500, 1600];

    readonly List<ResourceRecord> _evoEngines = [], _tuningKits = [];
    int _cash;

    public OldAccountWorth(
        UserRecordManager player, LegacyVehicleBlueprint vehicles, LegacyGunBlueprint guns, LegacyDroneBlueprint drones, LegacyEvoBlueprint evolutions,
        LegacyTuningBlueprint tuning)
    {
        _cash = _slotWorth[Math.Min(player.GetLegacyNumberOfSlotUnlocked(), _slotWorth.Length - 1)];
        foreach (var vehicle in player.GetVehicles().Where(vehicle => vehicle.ID >= 0))
        {
            if (!AddItem(vehicles, vehicle, countsPrice: true)) break;
            int steps = Math.Min(vehicle.EvoLevel, evolutions.GetValueOrDefault(vehicle.ID)?.EvoLevelCollection.Count ?? 0);
            for (int step = 0; step < steps; step++) Keep(evolutions.GetItemRecords(vehicle.ID, step), ResourceType.EvoEngine, _evoEngines);
            Keep(tuning.GetResourceUnlock(vehicle.ID, vehicle.ListNodeID), ResourceType.TuningKit, _tuningKits);
        }
        foreach (var gun in player.GetWeapons().Where(gun => gun.ID >= 0))
            if (!AddItem(guns, gun, countsPrice: true)) break;
        foreach (var drone in player.GetDrones().Where(drone => drone.ID >= 0))
            if (!AddItem(drones, drone, countsPrice: false)) break;
        Exchange(player);
    }

    /// <summary>Coins that count as they are.</summary>
    public int NewCoins { get; private set; }

    /// <summary>Coins of then, of which <see cref="OldCoinsPerCoin"/> make one.</summary>
    public int OldCoins { get; private set; }

    public int Cash => Math.Clamp(_cash, LeastCash, MostShown);

    /// <summary>All coins together, as the player reads them.</summary>
    public int Coins => (int)Math.Clamp((OldCoins + OldCoinsPerCoin - 1L) / OldCoinsPerCoin + NewCoins, LeastCoins, MostShown);

    /// <summary>They are given back as they are.</summary>
    public IReadOnlyList<ResourceRecord> TuningKits => _tuningKits;

    /// <returns>Whether the table knows the item. The first unknown one ends its kind.</returns>
    bool AddItem(GenericBlueprintByRow<int, LegacyItemRecord> table, UpgradableItem item, bool countsPrice)
    {
        if (!table.TryGetValue(item.ID, out var row)) return false;
        if (countsPrice)
        {
            _cash += Math.Max(row.PriceByCash, 0);
            NewCoins += Math.Max(row.PriceByCoin, 0);
        }
        for (int level = 0; level < Math.Min(item.Level, row.LevelCollection.Count); level++)
        {
            var step = row.GetLevelRecord(level);
            _cash += Math.Max(step.UpgradeByCash, 0);
            OldCoins += Math.Max(step.UpgradeByCoin, 0);
        }
        return true;
    }

    static void Keep(ResourceRecord[]? costs, ResourceType type, List<ResourceRecord> kept) => kept.AddRange((costs ?? []).Where(cost => cost.Type == type));

    void Exchange(UserRecordManager player)
    {
        foreach (var (type, id, rate) in _cashRates) _cash += Math.Max(player.GetResourceWithType(type, id), 0) * rate;
        for (int id = 0; id < _engineRates.Length; id++)
        {
            int granted = _evoEngines.Where(record => record.ItemID == id).Sum(record => record.Amount);
            int engines = Math.Max(player.GetResourceWithType(ResourceType.EvoEngine, id), 0) + granted;
            NewCoins += engines * _engineRates[id];
        }
    }
}
