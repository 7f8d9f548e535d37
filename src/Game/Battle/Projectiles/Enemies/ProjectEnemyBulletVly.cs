namespace Drellix.Game.Battle.Projectiles;

/// <summary>Is drawn high above the ground; its collider lies where it seems to be.</summary>
public sealed class ProjectEnemyBulletVly : EnemyBulletBaseVly
{
    [Setting("Carries the collider.")] Transform _colliderTrans;

    protected override void ShowHit()
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, _colliderTrans.Position);
    }
}
