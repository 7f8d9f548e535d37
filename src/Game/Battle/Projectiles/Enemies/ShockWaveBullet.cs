using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>An arc that is seen for a moment. It hurts nobody, but gives its target the buffs that a table names for its enemy.</summary>
public sealed class ShockWaveBullet : DrellixBaseBullet
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting("Seconds.")] float _timeShowEffect = 0.35f;
    [Setting("What is seen of the arc, one world unit long.")] Transform _lightningTarget;
    [Setting("Shown where it ends.", PlaysOnce = true)] SceneObject? _shockWaveEffect;
    [Inject] readonly BulletBuffBlueprints _buffs;

    readonly Action _leave;
    Transform? _sourceTrans, _targetTrans;

    public ShockWaveBullet() => _leave = Leave;

    public void SetSource(Transform sourceTrans) => _sourceTrans = sourceTrans;

    /// <param name="targetTrans">A decoy takes no buffs.</param>
    public void SetTarget(Transform targetTrans)
    {
        _targetTrans = targetTrans;
        Draw();
        if (_shockWaveEffect is not null) PoolServices.SpawnEffect(_shockWaveEffect, targetTrans.Position, GameServices.RotIdentity);
        targetTrans.Object.Get<IBuffHolder>()?.AddBuffsOf(_enemyId, _buffs);
        Later(Wait.Seconds(_timeShowEffect), _leave);
    }

    protected override void OnStep() => Draw();

    void Draw()
    {
        if (_sourceTrans.IsAlive() && _targetTrans.IsAlive()) Beams.Span(Transform, _lightningTarget, _sourceTrans.Position, _targetTrans.Position);
    }

    void Leave() => PoolServices.DeSpawnBullet(this);
}
