/*
 * Bursts on contact or when its time is up, but only contact hurts: OnTriggerEnter calls Burst for
 * what is seen and then deals the hits, while ResolveRelease calls Burst alone. EndsAt decides
 * which contact ends the rocket, so one that flies on can burst again.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A rocket that bursts at what it hits, and at the end of its time.</summary>
public class YariRocketBullet : PlayerBullet
{
    const int MostHits = 16;

    [Setting("Hurts all around, not only whom it hits.")] bool _canExplode = true;
    [Setting("World units.")] float _explodeRadius = 2;
    [Setting("Layers that the blast hurts, as a mask.")] int _explodeLayer = 1 << Layers.Enemy | 1 << Layers.Construct | 1 << Layers.Air;
    [Setting("Seconds of its flight; 0 for those of the vehicle's shots.")] float _lifeTime;
    [Setting("Shakes the picture where it bursts.")] float _shakeStrength;
    [Setting] float _shakeFreq = 15;
    [Setting] int _shakeBounces = 2;
    [Setting("As it bursts.")] Calls _onExplodeEvent = new();

    /// <summary>
    /// Filled anew by each blast. Only the entries below the returned count belong to it, and no
    /// more than 16 can be hurt.
    /// </summary>
    readonly CastHit[] _hits = new CastHit[MostHits];

    public YariRocketBullet() => _piercingScale = 1.2f;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        // At 0 the time that base.SetActive leaves stands, so this has to come after it.
        if (_lifeTime > 0) AutoReleaseTime = _lifeTime;
    }

    protected override bool ResolveRelease()
    {
        if (_selfTimeCount >= AutoReleaseTime) Burst();
        return base.ResolveRelease();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (IsHarmless) return;
        Burst();
        // With a blast, what was touched is hurt only if the overlap finds it on _explodeLayer.
        if (_canExplode) HurtAround();
        else Hit(contact.Other);
        if (EndsAt(contact.Other)) PoolServices.DeSpawnBullet(this);
    }

    /// <summary>What is seen of it, and what comes out.</summary>
    protected virtual void Burst()
    {
        ShowHit();
        if (_shakeStrength > 0) World.Shakes.Short3D(_shakeStrength, _shakeFreq, _shakeBounces);
    }

    void HurtAround()
    {
        int count = World.Physics.CircleOverlap(Transform.Position.Flat(), _explodeRadius, _explodeLayer, _hits);
        for (int i = 0; i < count; i++) Hit(_hits[i].Collider);
        _onExplodeEvent.Run();
    }
}
