namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>Never holds for what is no enemy.</summary>
public sealed class EnemyIsAlive(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    readonly BaseEnemy? _enemy = cast.Target.Object.Get<BaseEnemy>();

    public override bool IsSastify() => _enemy is { Health: > 0 };
}
