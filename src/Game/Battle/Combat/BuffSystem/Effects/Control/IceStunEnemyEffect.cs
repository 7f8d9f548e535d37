namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Freezes an enemy that is no boss.</summary>
public sealed class IceStunEnemyEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly BaseEnemy? _enemy = cast.Target.Object.Get<BaseEnemy>();
    readonly EnemyHitVisualSignal _visualSignal = new();

    protected override float VfxHeight => _enemy?.EnemyHeight / 2 ?? 0;

    /// <summary>A hit on a frozen unit flashes and goes back to ice.</summary>
    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => Show(EnemyVisualType.Freeze);

    protected override void OnTrigger()
    {
        if (_enemy is null) return;
        _enemy.Pause();
        Tinting.Set(_enemy.Transform, GameServices.IceColor);
    }

    protected override void OnEnd()
    {
        if (_enemy is null) return;
        Show(EnemyVisualType.Normal);
        _enemy.Resume();
        Tinting.Set(_enemy.Transform, Colour.White);
    }

    void Show(EnemyVisualType type)
    {
        _visualSignal.enemyVisualType = type;
        _enemy?.FireSignal(_visualSignal);
    }
}
