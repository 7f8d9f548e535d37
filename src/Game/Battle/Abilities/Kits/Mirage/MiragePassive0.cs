/*
 * Raises the owner's damage from Active to DeActive; the bonus gets its value before it is put on,
 * so each activation uses the current stat.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The hidden vehicle hits harder; from the beginning.</summary>
public sealed class MiragePassive0() : ASkillActivePassive(VehicleConstants.MIRAGE, 0)
{
    readonly StatBonus _damage = new(StatModType.PercentAdd);

    protected override void Active()
    {
        _damage.Value = GetStat(SkillConstants.MIRAGE_PS0);
        _damage.PutOn(OwnerStats?.damage);
    }

    protected override void DeActive() => _damage.TakeOff();
}
