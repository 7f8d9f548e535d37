/*
 * Gives the caster's PlayerAbility an invulnerability on trigger and takes the same instance away
 * at the end.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Defence;

/// <summary>Keeps all damage from the caster.</summary>
public sealed class UnharmedEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    /// <summary>
    /// Looked up from the caster, not the target; without a caster the effect does nothing.
    /// </summary>
    readonly PlayerAbility? _defence = cast.Caster?.Object.GetBelow<PlayerCombat>(withInactive: true)?.PlayerAbility;
    readonly InvulnerableAbility _ability = new(-1, BuffEventType.None);

    public override void Trigger() => _defence?.AddDefendAbility(_ability);

    public override void End() => _defence?.RemoveDefendAbility(_ability);
}
