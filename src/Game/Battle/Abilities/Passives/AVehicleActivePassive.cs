namespace Drellix.Game.Battle.Abilities;

/// <summary>Is on from the first time that its vehicle comes onto the field until it is lost. A swap leaves it on.</summary>
public abstract class AVehicleActivePassive(int vehicleID, int passiveID) : APassiveAbility(vehicleID, passiveID)
{
    protected bool IsActive { get; private set; }

    protected abstract void ActiveVehicle();

    protected abstract void DeActiveVehicle();

    protected override void OnEnabled()
    {
        if (IsActive || !IsPassiveAvailable) return;
        IsActive = true;
        ActiveVehicle();
    }

    /// <summary>A swap has changed the squad's vehicle before, the loss of one has not.</summary>
    protected override void OnDisabled()
    {
        if (!IsActive || !IsPassiveAvailable) return;
        IsActive = false;
        DeActiveVehicle();
    }
}
