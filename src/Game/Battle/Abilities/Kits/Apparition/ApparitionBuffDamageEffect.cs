/*
 * Turns the shields standing at the moment of the trigger into a percentage modifier on the
 * Apparition's damage stat, and takes that same modifier off at the end. The ability, the rate and
 * the stats are looked up once, at construction.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Raises the damage of the Apparition by a passive for each of its shields.</summary>
public sealed class ApparitionBuffDamageEffect(BuffEffectRecord record, BuffCast cast, PlayerSkillBlueprint skills, SquadStats squad, IndexDriver driver)
    : ABuffEffect(record, cast)
{
    readonly MainApparitionAbility? _ability = cast.Target.Object.GetBelow<MainApparitionAbility>(withInactive: true);
    readonly float _rate = skills.GetStat(VehicleConstants.APPARITION, 4, SkillConstants.APPARITION_PS4, driver);
    readonly TotalStats? _stats = squad.GetTotalStatsAtSlot(driver.TryGetSlotByVehicleMapID(VehicleConstants.APPARITION));
    StatModifier? _modifier;

    protected override void OnTrigger()
    {
        if (_ability is null || _stats is null) return;
        // A rate of 5 and 3 shields give 15. The count is read only here, so a shield that breaks
        // later leaves this modifier as it is.
        _modifier = new StatModifier(_rate * _ability.CountShield, StatModType.PercentAdd);
        _stats.damage.AddModifier(_modifier);
    }

    protected override void OnEnd()
    {
        if (_modifier is not null) _stats?.damage.RemoveModifier(_modifier);
        // Cleared so that a second end finds nothing to remove.
        _modifier = null;
    }
}
