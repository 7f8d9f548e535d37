namespace Drellix.Game.Battle.Projectiles;

/// <summary>Besides its harm it gives the squad the buffs that a table names for its enemy.</summary>
public sealed class EnemyBulletWithBuff : EnemyBulletBaseVly
{
    [Inject] readonly BulletBuffBlueprints _buffs;
    [Inject] readonly DrellixPlayer _player;

    protected override void HitPlayer(Collider player)
    {
        base.HitPlayer(player);
        _player.AddBuffsOf(_enemyId, _buffs);
    }
}
