/*
 * Loads the tables that the calculations need when the object is built. The constructor prepares
 * the container of the given world and the texts of the folder, then fills one property per table
 * through Read, which joins the two. The properties have no setter, so whoever is given this
 * object works on the same tables. Top turns the sizes of some of them into the highest level of
 * each kind of step, where purchases stop.
 */
using Drellix.Engine.Scenes;
using Drellix.Game.Definitions.Loading;
using Drellix.Game.Definitions.Offers;
using Drellix.Game.Definitions.Progression;
using Drellix.Game.Definitions.Reading;
using Drellix.Game.Definitions.Settings;
using Drellix.Game.Definitions.Skills;
using Drellix.Game.Definitions.WeaponMods;

namespace Drellix.Economy;

/// <summary>What the plan takes from the tables, read as the game reads them.</summary>
sealed class GameTables
{
    const int RiflemanId = 1, LightTankId = 15;

    readonly Engine.Injection.Container _container;
    readonly SDataSet _texts;

    public GameTables(World world, string folder)
    {
        // Bindings go into the world's own container, and must be there before the first Read
        // resolves a table class from it.
        _container = world.Project;
        _container.Bind<GameClientTracker>();
        _container.Install(new BlueprintServicesInstaller());
        _texts = new SDataSet(folder);
        _texts.Refresh();
        Vehicles = Read<PlayerVehicleBlueprint>();
        Guns = Read<PlayerGunBlueprint>();
        Drones = Read<PlayerDroneBlueprint>();
        Tuning = Read<VehicleTuningBlueprint>();
        Mods = Read<WMStatBlueprint>();
        Enemies = Read<EnemyBlueprint>();
        PartyBonuses = Read<VehiclePartyBuffBlueprint>();
        Slots = Read<SlotBlueprint>();
        Settings = Read<StaticConfigsBlueprint>();
        Shop = Read<ShopBlueprint>();
        Packages = Read<PackageBlueprint>();
        AccountLevels = Read<AccountLevelBlueprint>();
    }

    public PlayerVehicleBlueprint Vehicles { get; }
    public PlayerGunBlueprint Guns { get; }
    public PlayerDroneBlueprint Drones { get; }
    public VehicleTuningBlueprint Tuning { get; }
    public WMStatBlueprint Mods { get; }
    public EnemyBlueprint Enemies { get; }
    public VehiclePartyBuffBlueprint PartyBonuses { get; }
    public SlotBlueprint Slots { get; }
    public StaticConfigsBlueprint Settings { get; }
    public ShopBlueprint Shop { get; }
    public PackageBlueprint Packages { get; }
    public AccountLevelBlueprint AccountLevels { get; }

    /// <summary>The measure of all others.</summary>
    public EnemyRecord Rifleman => Enemies[RiflemanId];

    public EnemyRecord LightTank => Enemies[LightTankId];

    /// <summary>How far a vehicle can be raised in this.</summary>
    public int Top(Step step) => step switch
    {
        Step.Level => Vehicles.GetMaxLevelOfVehicle(0),
        Step.Drone => Drones[0].DroneLevelCollection.Count - 1,
        Step.Mod => Mods.Count - 1,
        _ => Tuning[0].TuningCollection.Sum(node => node.Collection.Count),
    };

    /// <summary>
    /// The type decides both halves: the container gives the object, and the texts give the CSV
    /// that fills it. A new table needs a property and a Read in the constructor.
    /// </summary>
    T Read<T>() where T : class, IGenericBlueprint
    {
        var table = _container.Resolve<T>();
        table.DeserializeFromCsv(_texts.GetDataText(typeof(T)));
        return table;
    }
}
