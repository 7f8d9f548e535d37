namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts at the first thing that it touches, and hurts all who stand there.</summary>
public sealed class ExplodeRecursiveSpawnableBullet : RecursiveSpawnableBullet
{
    [Setting("World units.")] float _explodeDistance = 1;

    /// <summary>One that flies on through what it touches bursts only once.</summary>
    bool _explode;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _explode = false;
    }

    protected override void HitPlayer(Collider player) => _onContactEvent.Run();

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!_explode) BulletServices.DealExplodeDamage(Transform.Position, _explodeDistance, _bulletDamage);
        _explode = true;
        base.OnTriggerEnter(contact);
    }
}
