namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts at the first thing that it touches, and hurts all who stand there.</summary>
public sealed class ExplodeRecursiveSpawnableBullet : RecursiveSpawnableBullet
{
    [Setting("World units.")] float _explodeDistance = 1;

    protected override void HitPlayer(Collider player) => _onContactEvent.Run();

    protected override void OnTriggerEnter(Contact contact)
    {
        BulletServices.DealExplodeDamage(Transform.Position, _explodeDistance, _bulletDamage);
        base.OnTriggerEnter(contact);
    }
}
