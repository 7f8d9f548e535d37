namespace Drellix.Game.Battle.Abilities;

/// <summary>Beams light fires that grow. How much the bursts of another passive hurt is in its row as well, learnt or not.</summary>
public sealed class RoguePassive3() : APassiveAbility(VehicleConstants.ROGUE, 3)
{
    protected override void OnCreated()
    {
        var values = _kitValues.Of<RogueLaserValues>();
        values.Burns = IsUnlockPassive;
        values.BurstDpsMultiply = GetStat(SkillConstants.ROGUE_DRONE_LASER_MINI_BOOM) / 100;
    }
}
