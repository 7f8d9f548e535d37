/*
 * Copies its unlock state into the shared laser values, where beams look before spawning bursts.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Bursts run beside each beam.</summary>
public sealed class RoguePassive2() : APassiveAbility(VehicleConstants.ROGUE, 2)
{
    protected override void OnCreated() => _kitValues.Of<RogueLaserValues>().HasBursts = IsUnlockPassive;
}
