/*
 * Registers the player's saved state with the dependency container, then declares the signals that
 * tell of changes to it. Records and settings are bound with Bind, the managers and updaters
 * around them with BindAll. Install only registers; it loads no data and fires no signal itself.
 */
namespace Drellix.Game.PlayerData;

/// <summary>The player's saved records, their managers, and what they tell.</summary>
public sealed class DataInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<UserRecord>();
        container.Bind<GameSettings>();
        container.Bind<BasementRecord>();
        // The one binding here that names an interface and the class behind it; another way of
        // loading would be put in on this line.
        container.Bind<ILoadData, LocalLoadData>();
        container.Bind<GameClientTracker>();
        container.Bind<IndexDriver>();
        container.BindAll<UserRecordManager>();
        container.BindAll<SquadStats>();
        container.BindAll<EnergyUpdater>();
        container.BindAll<BasementRecordManager>();
        container.BindAll<GameDataManager>();

        // Each signal below is declared with the same optional flag.
        var signals = container.Signals;
        signals.Declare<InitDataSignal>(optional: true);
        signals.Declare<PlayerReplacedSignal>(optional: true);
        signals.Declare<CoinChangedSignal>(optional: true);
        signals.Declare<CashChangedSignal>(optional: true);
        signals.Declare<SpecialResourceChangedSignal>(optional: true);
        signals.Declare<EnergyChangedSignal>(optional: true);
        signals.Declare<StatsChangedSignal>(optional: true);
        signals.Declare<FuelChangedSignal>(optional: true);
        signals.Declare<CMetalChangedSignal>(optional: true);
        signals.Declare<PMetalChangedSignal>(optional: true);
        signals.Declare<RawFuelChangedSignal>(optional: true);
        signals.Declare<RawCMetalChangedSignal>(optional: true);
        signals.Declare<RawPMetalChangedSignal>(optional: true);
        signals.Declare<VipPointUpdateSignal>(optional: true);
        signals.Declare<UnlockBaseSupplementSignal>(optional: true);
    }
}
