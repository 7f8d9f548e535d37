/*
 * Listens for healing beyond full health and, while the skill runs, passes a percentage of it to
 * PlayerCombat as virtual health.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>During the skill, repair beyond full health becomes virtual health.</summary>
public sealed class HarvesterPassive1OverHeal() : ASkillActivePassive(VehicleConstants.HARVESTER, 1)
{
    [Inject] readonly PlayerCombat _playerCombat;

    protected override void SubscribeSignals()
    {
        base.SubscribeSignals();
        _signalBus.Subscribe<ExcessHealingPlayerSignal>(OnExcessHealing);
    }

    void OnExcessHealing(ExcessHealingPlayerSignal signal)
    {
        // An excess of 200 with a stat of 50 gives 100.
        if (IsActive) _playerCombat.BonusVirtualHealth(signal.excessAmount * GetStat(SkillConstants.HARVESTER_PS1_OVER_HEAL) / 100);
    }
}
