/*
 * Base for the squad's bullets. SetActive loads speed and life time from the squad's current
 * stats, and OnTriggerEnter turns a contact into a fixed sequence: split, effect, damage, end.
 * Subclasses alter single steps through SpawnSplitBullet, Hit and EndsAt. _selfTimeCount, reset on
 * activation, measures both the harmless start and the life time.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>The squad's kind of pattern bullet: it has the numbers of the vehicle on the field.</summary>
public class PlayerBullet : VlyBullet
{
    [Setting("What is seen of it.")] SceneObject _visual;
    [Setting(PlaysOnce = true)] protected SceneObject? _hitEffect;
    [Setting("Size of the effect.")] protected float _scaleFactor = 1;
    [Setting("Factor on the damage of the vehicle's shot.")] protected float _damageMultiply = 1;
    [Setting("Flies on through what it hits.")] protected bool _piercing;
    [Setting("Size of one that flies on.")] protected float _piercingScale = 2;
    [Setting("Seconds since its start in which it touches nothing.")] protected float _hitBoxDelayTime;
    [Setting("Splits at each thing that it flies through.")] bool _canSplit;
    [Setting("Template of what it splits into.")] protected SceneObject? _splitBullet;
    [Inject] protected readonly SquadStats _squad;
    [Inject] protected readonly PlayerBulletDebuff _deBuff;

    Vector3 _originScale = Vector3.One;
    bool _isActive;

    public override bool IsActive => _isActive;

    protected bool IsHarmless => _selfTimeCount < _hitBoxDelayTime;

    public override void SetActive(bool isActive)
    {
        _isActive = isActive;
        _visual.SetActive(isActive);
        // Switching off leaves the clock and the numbers alone; they are set anew at the next
        // activation.
        if (!isActive) return;
        _selfTimeCount = 0;
        _useAutoRelease = true;
        // Speed and life time are read once per activation, while damage uses the stats at the
        // moment of the hit.
        _speed = _squad.CurrentTotalStats.bulletSpeed.Value;
        AutoReleaseTime = _squad.CurrentTotalStats.lifeTime.Value;
        // Scaled from the size noted at creation, not the present one, or a piercing bullet would
        // grow at each reuse.
        Transform.LocalScale = _piercing ? _originScale * _piercingScale : _originScale;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _originScale = Transform.LocalScale;
    }

    protected virtual void SpawnSplitBullet()
    {
    }

    /// <summary>Sends parts out to both sides.</summary>
    /// <param name="angle">Degrees from its own way.</param>
    protected void SplitToSides(SceneObject? part, float angle)
    {
        if (part is null) return;
        // The loop takes -1 and 1: a bullet at 90 degrees with an angle of 20 sends parts at 70
        // and 110.
        for (int side = -1; side <= 1; side += 2) Send(part, Transform.Position, MAngle + side * angle);
    }

    protected static VlyBullet? Send(SceneObject part, Vector3 place, float angle)
    {
        var bullet = PoolServices.SpawnBullet(part, place);
        // No bullet may come back from the pool; callers get null then and must allow for it.
        if (bullet is not null) VlyUtil.ShotBullet(bullet, 0, angle);
        return bullet;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (IsHarmless) return;
        if (_piercing && _canSplit) SpawnSplitBullet();
        ShowHit();
        Hit(contact.Other);
        // Last, since the steps before still need this bullet's place and angle. EndsAt may change
        // state or spawn things in subclasses, so ask it once per contact.
        if (EndsAt(contact.Other)) PoolServices.DeSpawnBullet(this);
    }

    protected virtual void Hit(Collider collider) => _squad.HitByShot(collider, _damageMultiply, Transform.Position, _deBuff);

    /// <summary>
    /// A piercing bullet ends only at the obstacle layer, any other at its first contact.
    /// </summary>
    protected virtual bool EndsAt(Collider collider) => !_piercing || collider.Object.Layer == Layers.Obstacle;

    protected void ShowHit()
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
    }
}
