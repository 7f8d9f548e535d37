/*
 * Replaces the trigger of its base and leaves out the despawn, so a touch does not end it.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies on through the squad.</summary>
public sealed class BouncePiercingBullet : EnemyBounceBullet
{
    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
    }
}
