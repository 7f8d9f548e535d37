namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Freezes an enemy that is no boss.</summary>
public sealed class IceStunEnemyEffect(BuffEffectRecord record, BuffCast cast) : AHoldingEffect(record, cast)
{
    /// <summary>Of the block of ice, for each world unit of the enemy's radius.</summary>
    const float SizeOfIce = 2.5f;

    readonly BaseEnemy? _enemy = cast.Target.Object.Get<BaseEnemy>();
    readonly EnemyHitVisualSignal _visualSignal = new();

    protected override float VfxHeight => _enemy?.EnemyHeight / 2 ?? 0;

    protected override float VfxSize => _enemy?.EnemySize * SizeOfIce ?? 0;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => Show(EnemyVisualType.Freeze);

    protected override void Hold() => _enemy?.Stun();

    protected override void LetGo()
    {
        Show(EnemyVisualType.Normal);
        _enemy?.EndStun();
    }

    void Show(EnemyVisualType type)
    {
        _visualSignal.enemyVisualType = type;
        _enemy?.FireSignal(_visualSignal);
    }
}
