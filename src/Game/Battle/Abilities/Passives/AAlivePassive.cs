namespace Drellix.Game.Battle.Abilities;

/// <summary>Is on for each life of its vehicle, on the field or not.</summary>
public abstract class AAlivePassive(int vehicleID, int passiveID) : APassiveAbility(vehicleID, passiveID)
{
    protected abstract void Buff();

    protected virtual void DeBuff()
    {
    }

    protected override void SubscribeSignals()
    {
        _signalBus.Subscribe<OnVehicleAliveSignal>(OnVehicleAlive);
        _signalBus.Subscribe<PlayerDieSignal>(OnPlayerDie);
    }

    void OnVehicleAlive(OnVehicleAliveSignal signal)
    {
        if (signal.vehicleID == VehicleID && IsUnlockPassive) Buff();
    }

    void OnPlayerDie()
    {
        if (IsPassiveAvailable) DeBuff();
    }
}
