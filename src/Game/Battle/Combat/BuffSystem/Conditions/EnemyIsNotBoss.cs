namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>Never holds for what is no enemy, nor part of one.</summary>
public sealed class EnemyIsNotBoss(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    readonly bool _isNotBoss = cast.Target.Object.GetAbove<BaseEnemy>(withInactive: true) is { IsBoss: false };

    public override bool IsSastify() => _isNotBoss;
}
