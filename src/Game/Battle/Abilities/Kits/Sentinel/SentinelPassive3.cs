/*
 * Holds a flat damage reduction on the owner's stats while enabled, and heals the player at each
 * Interval if this vehicle is the current one and below full health.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>On the field, the vehicle holds off damage and repairs itself.</summary>
public sealed class SentinelPassive3() : APassiveAbility(VehicleConstants.SENTINEL, 3)
{
    /// <summary>Seconds from one repair to the next.</summary>
    const float Interval = 1;

    [Inject] readonly PlayerCombat _playerCombat;

    readonly StatBonus _reduction = new(StatModType.Flat);
    float _untilHeal;

    protected override void OnEnabled()
    {
        _untilHeal = Interval;
        if (!IsUnlockPassive) return;
        _reduction.Value = GetStat(SkillConstants.SENTINEL_PS3_REDUCTION_DMG);
        _reduction.PutOn(OwnerStats?.damageReduction);
    }

    protected override void OnStep()
    {
        _untilHeal -= GameTime.StepLength;
        if (_untilHeal > 0) return;
        // Adding the interval, not resetting to it, keeps the overshoot: a timer at -0.02 next
        // waits 0.98 seconds, so the rhythm does not drift.
        _untilHeal += Interval;
        if (!IsPassiveAvailable || _playerCombat.Health >= _playerCombat.GetMaxHeath()) return;
        _playerCombat.Healing(0, GetStat(SkillConstants.SENTINEL_PS3_HEAL), isExtra: false, includeFX: false);
    }

    protected override void OnDisabled() => _reduction.TakeOff();
}
