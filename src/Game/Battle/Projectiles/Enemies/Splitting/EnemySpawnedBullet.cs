namespace Drellix.Game.Battle.Projectiles;

/// <summary>A child of a bullet that splits. Its kind says what becomes of it.</summary>
public abstract class EnemySpawnedBullet : EnemyBulletBaseVly, ISpawnedBullet
{
    [Setting("Ends at what it touches.")] protected bool _despawnOnTrigger = true;
    [Setting("Shakes the picture where it ends.")] bool _needShakeCameraOnCollide;

    /// <summary>Certain only as it is set up: parents end, and fly anew.</summary>
    protected EnemySpawnableBullet? parentBullet;

    public virtual void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
        parentBullet = parent;
        parent.PlaceChild(this, localOffsetPos, offsetAngle, usingTransition);
        CustomShot();
    }

    public abstract void CustomShot();

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        if (_despawnOnTrigger) PoolServices.DeSpawnBullet(this);
    }

    protected override void ShowHit()
    {
        base.ShowHit();
        if (_needShakeCameraOnCollide) World.Shakes.Short3D(0.2f, 20, 4);
    }
}

/// <summary>Flies on by itself.</summary>
public class NormalSpawnedBullet : EnemySpawnedBullet
{
    [Setting("Seconds; 0 for those of its table.")] float _lifeTime;
    [Setting("Factor on the speed of its table.")] float _scaleSpeed = 1;

    public override void CustomShot()
    {
        if (_lifeTime > 0) AutoReleaseTime = _lifeTime;
        _speed *= _scaleSpeed;
        VlyUtil.ShotBullet(this, 0, MAngle);
    }
}

/// <summary>Stays where it came out, and looks the way of its parent.</summary>
public class StandBullet : EnemySpawnedBullet
{
    [Setting("Seconds by which it ends before the time of its table, if that is longer.")] float _lifetimeOffset = 0.5f;

    public override void CustomShot() => VlyUtil.ShotBullet(this, 0, parentBullet?.MAngle ?? MAngle);

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        float time = AutoReleaseTime > _lifetimeOffset ? AutoReleaseTime - _lifetimeOffset : AutoReleaseTime;
        if (time > 0 && _selfTimeCount >= time) PoolServices.DeSpawnBullet(this);
    }
}

/// <summary>Part of a ring that a transition moves: it hurts whoever it touches, and ends with its owner.</summary>
public sealed class NormalCircleBullet : EnemySpawnedBullet
{
    [Setting("Factor on its damage.")] float _damageMultiplier = 1;

    public override void SetUpBullet(EnemySpawnableBullet parent, Vector3 localOffsetPos, float offsetAngle, bool usingTransition)
    {
    }

    public override void CustomShot()
    {
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) BulletServices.DealDamageSingle(contact.Other, _damageMultiplier * _bulletDamage);
    }
}
