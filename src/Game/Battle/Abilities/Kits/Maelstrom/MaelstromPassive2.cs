/*
 * Raises the owner's attack speed from Active to DeActive; the stat is read again at each
 * activation, so a new level counts from the next one.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Fires faster during the skill.</summary>
public sealed class MaelstromPassive2() : ASkillActivePassive(VehicleConstants.MAELSTROM, 2)
{
    readonly StatBonus _attackSpeed = new(StatModType.PercentAdd);

    protected override void Active()
    {
        _attackSpeed.Value = GetStat(SkillConstants.MAELSTROM_PS2);
        _attackSpeed.PutOn(OwnerStats?.attackSpeed);
    }

    protected override void DeActive() => _attackSpeed.TakeOff();
}
