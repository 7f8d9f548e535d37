/*
 * Adds the buffs that the table holds for _enemyId after the damage of the base; without an entry
 * there, only the damage remains.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>The same, and leaps off walls.</summary>
public sealed class BounceBulletWithBuff : EnemyBounceBullet
{
    [Inject] readonly BulletBuffBlueprints _buffs;
    [Inject] readonly DrellixPlayer _player;

    protected override void HitPlayer(Collider player)
    {
        base.HitPlayer(player);
        _player.AddBuffsOf(_enemyId, _buffs);
    }
}
