using R3;

namespace Drellix.Game.Net;

/// <summary>
/// Keeps the server's copy of the player up to date. There is no session yet: it keeps the clock right and counts the
/// changes, so that the first session finds the newer copy here.
/// </summary>
[Coming]
public sealed class NetworkMessageManager(World world, SignalBus signalBus, TimeUpdater timeUpdater, UserRecordManager player) : IRecordMirror, IInitializable, IDisposable
{
    /// <summary>Seconds of game time until the first ping and between two.</summary>
    const float FirstPing = 3, PingInterval = 10;

    IDisposable? _pings;

    public void Initialize()
    {
        CountRecordChanges();
        _pings = world.Streams.Timer(FirstPing, PingInterval, Clock.Scaled).Subscribe(_ => timeUpdater.ValidateTimerOffline());
    }

    public void SendSeqMess(CSMessage request, bool important = false) => AddClientSequence();

    public void AddClientSequence() => player.IncreaseSequence(1);

    /// <summary>Asks for the VIP points of the player.</summary>
    public void SendRequestGetPoint()
    {
    }

    public void Dispose() => _pings?.Dispose();

    void CountRecordChanges()
    {
        signalBus.Subscribe<CoinChangedSignal>(AddClientSequence);
        signalBus.Subscribe<EnergyChangedSignal>(AddClientSequence);
        signalBus.Subscribe<CashChangedSignal>(AddClientSequence);
        signalBus.Subscribe<SpecialResourceChangedSignal>(AddClientSequence);
        signalBus.Subscribe<FuelChangedSignal>(AddClientSequence);
        signalBus.Subscribe<CMetalChangedSignal>(AddClientSequence);
        signalBus.Subscribe<PMetalChangedSignal>(AddClientSequence);
        signalBus.Subscribe<RawFuelChangedSignal>(AddClientSequence);
        signalBus.Subscribe<RawCMetalChangedSignal>(AddClientSequence);
        signalBus.Subscribe<RawPMetalChangedSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateVehicleSlotSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateInventoryItemSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateLevelNodeSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateBmStaffSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateBarrackDeploymentSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateBarrackNoDeploymentSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateFactorySupplementItemSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateFactoryNoSupplementItemSignal>(AddClientSequence);
        signalBus.Subscribe<UpdateTechLabCraftItem>(AddClientSequence);
        signalBus.Subscribe<UpdateTechLabNoCraftItem>(AddClientSequence);
        signalBus.Subscribe<UpdateServiceCenterSupplement>(AddClientSequence);
        signalBus.Subscribe<UpdateServiceCenterNoSupplement>(AddClientSequence);
        signalBus.Subscribe<UpdateMedicalBayStaffRecord>(AddClientSequence);
    }
}
