/*
 * Contact and the end of its time both lead to Explode, which deals area damage around the bullet.
 * _explode blocks a second blast until the next SetActive, on or off, clears it.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts at what it touches, and at its end. A shield swallows it.</summary>
public class EnemyExplodeBullet : EnemyBulletBaseVly
{
    [Setting("World units.")] float _explodeRange = 1;
    [Setting] Calls _explodeEvent = new();

    bool _explode;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _explode = false;
    }

    protected override bool ResolveRelease()
    {
        // The blast comes before the base's own check, whose answer alone is returned.
        if (_selfTimeCount >= AutoReleaseTime) Explode();
        return base.ResolveRelease();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != "Shield") Explode();
        PoolServices.DeSpawnBullet(this);
    }

    void Explode()
    {
        if (_explode) return;
        _explode = true;
        ShowHit();
        World.Shakes.Short3D(0.2f, 20, 4);
        BulletServices.DealExplodeDamage(Transform.Position, _explodeRange, _bulletDamage);
        _explodeEvent.Run();
    }
}
