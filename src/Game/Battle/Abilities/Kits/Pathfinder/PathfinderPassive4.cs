/*
 * Puts an invulnerable defence and a damage bonus on when the skill starts, and takes both off
 * when it ends. Both objects are kept between activations, so what is removed is what was added.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Nothing hurts the vehicle during the skill. Critical chance over 100% becomes damage.</summary>
public sealed class PathfinderPassive4() : ASkillActivePassive(VehicleConstants.PATHFINDER, 4)
{
    const float FullChance = 100;

    [Setting("While it is on.")] SceneObject? _shieldEffect;
    [Inject] readonly PlayerCombat _combat;

    readonly InvulnerableAbility _invulnerableAbility = new(-1, BuffEventType.None);
    readonly StatBonus _damage = new(StatModType.PercentAdd);

    protected override void Active()
    {
        _combat.PlayerAbility.AddDefendAbility(_invulnerableAbility);
        _shieldEffect?.Show();
        // Read once at the start. A chance of 130 leaves 30, which a stat of 2 turns into 15; up
        // to 100 the bonus is 0.
        float excess = MathF.Max(0, _combat.GetStat(StatDefinition.CriticalChance).Value - FullChance);
        _damage.Value = excess / GetStat(SkillConstants.PATHFINDER_PS4);
        _damage.PutOn(OwnerStats?.damage);
    }

    protected override void DeActive()
    {
        _combat.PlayerAbility.RemoveDefendAbility(_invulnerableAbility);
        _shieldEffect?.Hide();
        _damage.TakeOff();
    }
}
