using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Squad;

/// <summary>A gun of the older kind, which aims and fires by itself with the damage of the vehicle on the field.</summary>
[Partner]
public class PlayerGun : Component
{
    /// <summary>Things with this tag cover nobody.</summary>
    const string ExceptionTag = "Rooftop";

    const float SlowestAnimation = 0.1f, FastestAnimation = 10;

    static readonly int _shotTrigger = Animator.IdOf("shot"), _forceStopTrigger = Animator.IdOf("ForceStop");

    [Setting("Chooses its targets.")] AAiming _aiming = new LockAiming();
    [Setting("What it fires; one without only aims.")] APlayerShot? _usingShot;
    [Setting("Turns to the target.")] Transform gunRotateRig;
    [Setting("The muzzle.")] Transform _barrel;
    [Setting("World units that it reaches.")] float _range = 12;
    [Setting("Shots a second.")] float _attackSpeed = 2;
    [Setting("With it, a shot leaves when its animation calls the operation OnAnimationEventShot.")] Animator? _animator;
    [Setting("At the muzzle with each shot.", PlaysOnce = true)] SceneObject? _muzzleEffect;
    [Setting("With each shot.")] Calls _shotFiredCallbackEvents = new();
    [Setting("Layers that block its sight, as a mask.")] int _obstacleLayer = LevelServices.RAYCAST_BLOCK_SIGHT_LAYER;

    IBuffHolder? _buffHolder;
    Quaternion _originRotation;
    float _counter, _animatorSpeed = 1;
    bool _forceStop;

    public IAiming Aiming => _aiming;

    public bool HasTarget => Aiming is { HasTarget: true, Target: { } target } && target.IsAlive();

    /// <summary>Shots a second as the gun is built.</summary>
    protected float BaseFireRate => _attackSpeed;

    /// <summary>Shots a second at the moment.</summary>
    protected virtual float FireRate => _attackSpeed;

    protected virtual bool MayFire => !_forceStop;

    public void UpdateRange(float range) => _range = range;

    public void UpdateFireRate(float attackSpeed) => _attackSpeed = attackSpeed;

    /// <param name="additional">Added to the speed, 1 as the animation was made.</param>
    public void ChangeAnimatorSpeed(float additional)
    {
        _animatorSpeed = Math.Clamp(_animatorSpeed + additional, SlowestAnimation, FastestAnimation);
        _animator?.Speed = _animatorSpeed;
    }

    /// <summary>Holds its fire until <see cref="RestartShot"/>.</summary>
    public virtual void ForceStopShot()
    {
        _forceStop = true;
        StopShot();
    }

    public void RestartShot() => _forceStop = false;

    public virtual void StopShot()
    {
        _usingShot?.StopShot();
        _animator?.SetTrigger(_forceStopTrigger);
    }

    /// <summary>The moment of the animation at which the shot leaves. Whoever has died meanwhile is replaced.</summary>
    public void OnAnimationEventShot()
    {
        if (_forceStop || _usingShot?.IsShoting == true) return;
        FindTarget();
        if (HasTarget) Fire(Aiming.Target!);
    }

    protected override void OnCreated()
    {
        _buffHolder = Object.GetAbove<IBuffHolder>();
        _originRotation = gunRotateRig.LocalRotation;
    }

    protected override void OnStep()
    {
        _counter -= GameTime.StepLength;
        if (!MayFire) return;
        FindTarget();
        if (HasTarget) Aim(Aiming.Target!);
        else Rest();
    }

    /// <summary>A shot is due.</summary>
    protected virtual void Shoot(Transform target)
    {
        if (_animator is null)
        {
            Fire(target);
            return;
        }
        // Without a target it was told to stop in each step, which must not end this shot.
        _animator.ResetTrigger(_forceStopTrigger);
        _animator.SetTrigger(_shotTrigger);
    }

    void FindTarget() => Aiming.FindTarget(Transform.Position, _range, _obstacleLayer, ExceptionTag);

    void Aim(Transform target)
    {
        Aiming.RotationToTarget(gunRotateRig, target.Position);
        if (_counter > 0) return;
        _counter = 1 / FireRate;
        Shoot(target);
    }

    void Rest()
    {
        StopShot();
        Aiming.RestRotation(gunRotateRig, _originRotation);
    }

    void Fire(Transform target)
    {
        if (_usingShot is null) return;
        if (!_usingShot.IsShoting)
        {
            _shotFiredCallbackEvents.Run();
            if (_muzzleEffect is not null) PoolServices.SpawnEffect(_muzzleEffect, _barrel.Position, _barrel.Rotation);
        }
        _usingShot.Shot(_barrel, target);
        _buffHolder?.TriggerBuffs(BuffEventType.OnGunAttack);
        _buffHolder?.EndBuffs(BuffEventType.OnGunAttack);
    }
}
