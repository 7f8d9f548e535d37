/*
 * Counts the whole seconds of a run in OnStep and adds one portion of damage to a percent bonus at
 * each. Active starts the count and the bonus from zero, and DeActive takes the bonus off.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>The hidden vehicle grows stronger every second, and later repairs itself.</summary>
public sealed class MiragePassive1() : ASkillActivePassive(VehicleConstants.MIRAGE, 1)
{
    [Setting("Seconds after which it begins to repair itself.")] int _timeToHeal = 6;
    [Setting("Percent of maximum health a second.")] float _addHP = 1.5f;
    [Inject] readonly PlayerCombat _combat;

    readonly StatBonus _damage = new(StatModType.PercentAdd);
    float _elapsed;
    int _seconds;

    protected override void Active()
    {
        _elapsed = 0;
        _seconds = 0;
        _damage.Value = 0;
        _damage.PutOn(OwnerStats?.damage);
    }

    protected override void DeActive() => _damage.TakeOff();

    protected override void OnStep()
    {
        if (!IsActive) return;
        _elapsed += GameTime.StepLength;
        if (_elapsed < _seconds + 1) return;
        _seconds++;
        _damage.Value += GetStat(SkillConstants.MIRAGE_PS1);
        // The count has to exceed the setting, so with 6 the first repair comes at the seventh
        // second.
        if (_seconds > _timeToHeal) _combat.Healing(0, _addHP, isExtra: false, includeFX: false);
    }
}
