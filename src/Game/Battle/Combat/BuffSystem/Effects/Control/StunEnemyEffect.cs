namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Stops an enemy that is no boss. On the squad it only shows the stars: other effects hold that.</summary>
public sealed class StunEnemyEffect(BuffEffectRecord record, BuffCast cast) : AHoldingEffect(record, cast)
{
    readonly BaseEnemy? _enemy = cast.Target.Object.Get<BaseEnemy>();

    protected override float VfxHeight => _enemy?.EnemyHeight ?? 0;

    protected override void Hold() => _enemy?.Stun();

    protected override void LetGo() => _enemy?.EndStun();

    protected override void SpawnVfx()
    {
        if (_enemy is not { IsBoss: true }) base.SpawnVfx();
    }
}
