/*
 * Lets the passives of one vehicle strengthen its aimed shots and protect it during the skill.
 * Most push a stat into the main ability from Buff and keep nothing themselves. The extra shot
 * instead waits for the signal of a dying enemy, and the last passive switches its effects on and
 * off with the skill.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Aimed shots are critical more often; from the beginning.</summary>
public sealed class PathfinderPassive0() : AAlivePassive(VehicleConstants.PATHFINDER, 0)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff() => _pathfinder.AddCritRate(GetStat(SkillConstants.PATHFINDER_PS0));
}

/// <summary>Their critical hits hurt more.</summary>
public sealed class PathfinderPassive1() : AAlivePassive(VehicleConstants.PATHFINDER, 1)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff() => _pathfinder.AddCritDMG(GetStat(SkillConstants.PATHFINDER_PS1));
}

/// <summary>Marks more targets, and hits stun.</summary>
public sealed class PathfinderPassive2() : AAlivePassive(VehicleConstants.PATHFINDER, 2)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff()
    {
        // The cast drops the fraction, so a stat of 2.9 adds 2 targets.
        _pathfinder.AddNofEnemies((int)GetStat(SkillConstants.PATHFINDER_PS2));
        _pathfinder.BuffStun();
    }
}

/// <summary>Aimed shots follow faster.</summary>
public sealed class PathfinderPassive3DelayTime() : AAlivePassive(VehicleConstants.PATHFINDER, 3)
{
    [Setting] MainPathfinderAbility _pathfinder;

    protected override void Buff() => _pathfinder.SetDelayTime(GetStat(SkillConstants.PATHFINDER_PS3_DELAY_TIME));
}

/// <summary>A kill may give another one.</summary>
public sealed class PathfinderPassive3AddShot() : ASkillActivePassive(VehicleConstants.PATHFINDER, 3)
{
    [Setting] MainPathfinderAbility _pathfinder;

    /// <summary>
    /// Subscribed once at creation, not per skill, so the handler itself has to check that the
    /// skill is on.
    /// </summary>
    protected override void OnCreated() => _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);

    void OnEnemyDie()
    {
        // IsActive comes first, so a kill outside the skill costs no roll.
        if (IsActive && GameServices.GetResultByRate(GetStat(SkillConstants.PATHFINDER_PS3_ADD_SHOT_RATE))) _pathfinder.AddShotTimes();
    }
}

/// <summary>Nothing hurts the vehicle during the skill. Critical chance over 100% becomes damage.</summary>
public sealed class PathfinderPassive4() : ASkillActivePassive(VehicleConstants.PATHFINDER, 4)
{
    const float FullChance = 100;

    [Setting("While it is on.")] SceneObject? _shieldEffect;
    [Inject] readonly PlayerCombat _combat;

    readonly InvulnerableAbility _invulnerableAbility = new(-1, BuffEventType.None);
    /// <summary>
    /// One instance for the life of the passive: its value is updated before it is applied, and the
    /// same object is handed over for removal.
    /// </summary>
    readonly StatModifier _statModifier = new(0, StatModType.PercentAdd);

    protected override void Active()
    {
        _combat.PlayerAbility.AddDefendAbility(_invulnerableAbility);
        _shieldEffect?.Show();
        // Never below 0, so a chance under 100 cannot lower damage. With 150 and a stat of 5 the
        // modifier becomes 50 / 5 = 10.
        float excess = MathF.Max(0, _combat.GetStat(StatDefinition.CriticalChance).Value - FullChance);
        _statModifier.UpdateValue(excess / GetStat(SkillConstants.PATHFINDER_PS4));
        _combat.ApplyStatModifier(StatDefinition.Damage, _statModifier);
    }

    protected override void DeActive()
    {
        _combat.PlayerAbility.RemoveDefendAbility(_invulnerableAbility);
        _shieldEffect?.Hide();
        // Looks the stats up by slot, and removes nothing if the slot has none.
        _squadStats.GetTotalStatsAtSlot(Slot)?.RemoveStatModifier(StatDefinition.Damage, _statModifier);
    }
}
