/*
 * Puts the calls of IClientLog into the form that DWHLog takes, and turns signals about resources
 * into the same calls. Events of a battle carry the current level from the tracker; the others
 * carry the highest level won or the one that the caller gives. The constructor subscribes, and
 * each signal then runs through LogChange or OnEquipment into LogResource, which leads to the
 * totals in ResourceCounter.
 */
namespace Drellix.Game.Sdk;

/// <summary>Adds to each event the level that the collector expects, and tells every change of the player's resources by itself.</summary>
public sealed class ZomedaLog : IClientLog
{
    /// <summary>What a new player starts with.</summary>
    const string Beginning = "initialize";

    readonly DWHLog _log;
    readonly GameClientTracker _tracker;
    readonly Lazy<UserRecordManager> _player;

    public ZomedaLog(SignalBus signalBus, Container container, GameClientTracker tracker, DWHLog log, SdkSettings settings)
    {
        (_tracker, _log) = (tracker, log);
        // It may be made while the record is, whose first changes count too.
        _player = new(container.Resolve<UserRecordManager>);
        // Without a collector nothing is subscribed. Direct calls still reach DWHLog, and
        // MessageSender drops them.
        if (settings.Analytics is null) return;
        Listen<CoinChangedSignal>(signalBus, ResourceType.Coin);
        Listen<CashChangedSignal>(signalBus, ResourceType.Cash);
        Listen<EnergyChangedSignal>(signalBus, ResourceType.Energy);
        ListenToFractions<FuelChangedSignal>(signalBus, ResourceType.FuelResource);
        ListenToFractions<CMetalChangedSignal>(signalBus, ResourceType.CommonMetal);
        ListenToFractions<PMetalChangedSignal>(signalBus, ResourceType.PreciousMetal);
        ListenToFractions<RawFuelChangedSignal>(signalBus, ResourceType.RawFuel);
        ListenToFractions<RawCMetalChangedSignal>(signalBus, ResourceType.RawCMetal);
        ListenToFractions<RawPMetalChangedSignal>(signalBus, ResourceType.RawPMetal);
        // This signal brings its own type and an item ID, which becomes part of the currency.
        signalBus.Subscribe<SpecialResourceChangedSignal>(signal => LogChange(signal.ValueChange, signal.type, signal.Where, signal.Details, signal.ItemID));
        signalBus.Subscribe<AddEquipmentSignal>(OnEquipment);
        signalBus.Subscribe<InitDataSignal>(OnNewPlayer);
    }

    /// <summary>
    /// Read anew for each event; the first read resolves the record, so it must not happen in the
    /// constructor.
    /// </summary>
    int MaxPassedLevel => _player.Value.GetMaxPassedLevel();

    public void LogFunnel(string funnelName, int level, string action, int priority)
    {
        // Priority 0 also sets the day on which the funnel began, in DwhFunnelLog.
        if (priority >= 0) _log.FunnelLog(level, funnelName, action, priority);
    }

    public void LogLevel(int duration, bool status) =>
        _log.LevelLog(_tracker.CurrentLevel, duration, _tracker.CurrentLevelDifficulty.ToString(), status ? LevelStatus.Pass : LevelStatus.Fail);

    public void LogAd(AdType adType, int level, string where) => _log.AdsLog(level, adType, where);

    public void LogResource(FlowType flowType, string itemType, string itemID, string currency, int amount)
    {
        // No level is given here, so the message takes the highest one won when the totals are
        // flushed.
        if (amount != 0) _log.ResourceLog(MaxPassedLevel, new ResourceInfo(flowType, itemType, itemID, currency), amount);
    }

    /// <summary>
    /// The level is part of the key under which amounts are added up, so those of two levels stay
    /// apart.
    /// </summary>
    public void LogExternalResourceAtCurrent(FlowType flowType, string itemType, string itemID, ExternalResourceType type, int amount) =>
        _log.ResourceLog(MaxPassedLevel, new ResourceInfo(flowType, itemType, itemID, type.ToString(), _tracker.CurrentLevel), amount);

    public void LogProperty(string propertyName, string value, int priority) => _log.PropertyLog(MaxPassedLevel, propertyName, value, priority);

    public void LogPropertyAtCurrent(string propertyName, string value, int priority)
    {
        if (!_tracker.IsTutorialLevel) _log.PropertyLogAt(_tracker.CurrentLevel, propertyName, value, priority);
    }

    public void LogSessionAtFeature(int sessionTime, string feature) => _log.SessionLog(sessionTime, feature);

    void Listen<T>(SignalBus signalBus, ResourceType type) where T : AmountChangedSignal =>
        signalBus.Subscribe<T>(signal => LogChange(signal.ValueChange, type, signal.Where, signal.Details));

    /// <summary>
    /// The cast cuts toward zero: a change of -2.7 is told as 2 spent, and one of 0.9 becomes 0,
    /// which LogResource leaves out.
    /// </summary>
    void ListenToFractions<T>(SignalBus signalBus, ResourceType type) where T : FractionChangedSignal =>
        signalBus.Subscribe<T>(signal => LogChange((int)signal.ValueChange, type, signal.Where, signal.Details));

    /// <summary>The reason takes the place of details that say nothing.</summary>
    void LogChange(int change, ResourceType type, string? where, string? details, int itemID = -1)
    {
        // An ID below 0 means that there is no item: Coin stays Coin, while item 7 of a type gets
        // _7 after its name.
        string reason = where ?? "", currency = itemID < 0 ? type.ToString() : $"{type}_{itemID}";
        // The sign moves into the flow type: -50 coins at "shop" with details "x" are a Sink of
        // 50, with "shop" as both item type and item ID.
        LogResource(change < 0 ? FlowType.Sink : FlowType.Source, reason, details is { Length: > 1 } ? details : reason, currency, Math.Abs(change));
    }

    void OnEquipment(AddEquipmentSignal signal) => LogResource(FlowType.Source, signal.where, signal.where, $"{signal.resourceType}_{signal.id}", 1);

    void OnNewPlayer()
    {
        // These amounts are not read from the record, so a change to what a new player gets has to
        // be made here too.
        LogResource(FlowType.Source, Beginning, Beginning, "Energy", 200);
        LogResource(FlowType.Source, Beginning, Beginning, "Coin", 300);
        LogResource(FlowType.Source, Beginning, Beginning, "vehicle_0", 1);
    }
}
