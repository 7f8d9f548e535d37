namespace Drellix.Game.Battle.Abilities;

/// <summary>Shells of the turret startle enemies.</summary>
public sealed class SentinelPassive4() : APassiveAbility(VehicleConstants.SENTINEL, 4)
{
    protected override void OnCreated() => _kitValues.Of<SentinelTurretValues>().Buff = IsUnlockPassive;
}
