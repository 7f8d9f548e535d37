/*
 * Adapts the squad to TrialBody, so that the panel can treat it like any other body. Health,
 * shield and revival go through PlayerCombat, the figures come from SquadStats, and buffs and
 * place belong to the player object.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>The squad, whatever vehicle is on the field.</summary>
public sealed class SquadOnField : TrialBody
{
    [Inject] readonly SquadStats _squad;
    [Inject] readonly PlayerCombat _combat;
    [Inject] readonly DrellixPlayer _player;

    /// <summary>
    /// Fetched anew at each read, so the figures follow a change of vehicle; a stored copy could go
    /// on showing the one that left.
    /// </summary>
    TotalStats Current => _squad.CurrentTotalStats;

    public override ICombat Combat => _combat;

    public override BuffHolder Buffs => _player;

    public override float Health => _combat.Health;

    public override float MaxHealth => _combat.GetMaxHeath();

    public override KilledBy Attacker => KilledBy.Other;

    public override string Stats => $"""
        Damage {Current.damage.Value:0}
        Damage a second {_squad.GetCurrentDPS():0}
        Defence {Current.defense.Value:0}
        Reduction {Current.damageReduction.Value:0} %
        Speed {Current.movementSpeed.Value:0.0}
        Fire rate {Current.attackSpeed.Value:0.0}
        Shield {_combat.GetVirtualHealthAtCurrent():0}
        """;

    public override void Shield(float percent) => _combat.HealingVirtualHealth(percent);

    /// <summary>A lost vehicle comes back as in every battle.</summary>
    public override void Revive() => _combat.TakeHeal(new HealInfo(0, 100, 0));
}
