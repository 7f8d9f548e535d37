namespace Drellix.Game.Net.Sync;

// Changes of the saved records. There are no messages for them yet, but each is counted.

public sealed partial class NetworkMessageManager
{
    /// <summary>Asks for the VIP points of the player.</summary>
    public void SendRequestGetPoint()
    {
    }

    void CountRecordChanges()
    {
        signalBus.Subscribe<CoinChangedSignal>(AddClientSequence);
        signalBus.Subscribe<EnergyChangedSignal>(signal =>
        {
            // 0 only has the energy drawn anew.
            if (signal.ValueChange != 0) AddClientSequence();
        });
        signalBus.Subscribe<CashChangedSignal>(AddClientSequence);
        signalBus.Subscribe<SpecialResourceChangedSignal>(signal =>
        {
            // The experience of a battle pass leaves in a message of its own, which counts.
            if (signal.type != ResourceType.BattlePassExp) AddClientSequence();
        });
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
