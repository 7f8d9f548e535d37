/*
 * Answers a contact according to what was touched, then leaves the rest to the base class.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts the squad; at anything else it bursts in all directions.</summary>
public sealed class BossExplodeNWayBullet : EnemyBulletBaseVly
{
    [Setting("Template of the children.", Required = true)] SceneObject _subBullet;
    [Setting("Degrees from one to the next.")] float _angleBetweenSubBullet = 20;
    [Setting] int _subBulletNum = 18;

    protected override void OnTriggerEnter(Contact contact)
    {
        // The fan comes before the base call, while place and heading are still those of the
        // contact. 18 children at 20 degrees make 360, a closed ring.
        if (!contact.Other.IsSquad()) BulletServices.SpawnFan(_subBullet, Transform.Position, _subBulletNum, MAngle, _angleBetweenSubBullet);
        World.Shakes.Short3D(0.12f, 15, 3);
        AudioManager.Play2DSfx("general_explode");
        base.OnTriggerEnter(contact);
    }
}
