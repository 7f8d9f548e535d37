using Drellix.Engine.Tweens;
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Squad;

/// <summary>
/// Chooses the instant at which a shot that is due leaves the gun: at once, at a frame of an animation, after a charge. Called
/// in this order: <see cref="Init"/>, <see cref="StartAiming"/> with a new target, <see cref="TriggerShoot"/> when a shot is
/// due, <see cref="TriggeredShoot"/> when it leaves, <see cref="CancelAiming"/> when the target is lost.
/// </summary>
[Partner]
public abstract class AGunAnimator : Component
{
    /// <summary>Seconds in which the part that jumped back is in its place again.</summary>
    const float RecoilTime = 0.2f;

    [Setting(PlaysOnce = true)] SceneObject? _muzzleEffect;
    [Setting("Size of the flash.")] float _muzzleScale = 1;
    [Setting("Where the flash is shown.")] Transform? _effectSpawnTrans;
    [Setting("The flash moves with the gun.")] bool _setParentForMuzzle;
    [Setting("The part that jumps back with each shot.")] Transform? _recoil;
    [Setting("World units.")] float _recoilWay = 0.25f;
    [Inject] readonly DrellixPlayer _drellixPlayer;

    Action? _onTriggeredShoot;
    TweenRun _jump;

    /// <summary>Between two marks of the shot's animation.</summary>
    public bool IsShooting { get; set; }

    /// <summary>How much faster than it was made the part jumps back.</summary>
    protected float RecoilPace { private get; set; } = 1;

    public virtual void Init(Action onTriggeredShoot) => AddActionTriggerShot(onTriggeredShoot);

    public void AddActionTriggerShot(Action action) => _onTriggeredShoot += action;

    public void RemoveActionTriggerShot(Action action) => _onTriggeredShoot -= action;

    public void ClearListener() => _onTriggeredShoot = null;

    /// <param name="speed">1 as the animation was made.</param>
    public abstract void SetShootClipSpeed(float speed);

    public virtual void StartAiming()
    {
    }

    /// <summary>A shot is due.</summary>
    public abstract void TriggerShoot();

    /// <summary>The shot leaves now.</summary>
    public virtual void TriggeredShoot()
    {
        JumpBack();
        _onTriggeredShoot?.Invoke();
        _drellixPlayer.TriggerBuffs(BuffEventType.OnGunAttack);
        _drellixPlayer.EndBuffs(BuffEventType.OnGunAttack);
        PlayEffect();
    }

    public virtual void CancelAiming()
    {
    }

    /// <summary>In each step without a target.</summary>
    public virtual void CancelShooting()
    {
    }

    void JumpBack()
    {
        if (_recoil is null) return;
        _jump.Complete();
        _jump = _recoil.PunchPosition(Vector3.Transform(-Vector3.UnitZ * _recoilWay, _recoil.LocalRotation), RecoilTime / RecoilPace, vibrato: 1);
    }

    public void PlayEffect()
    {
        if (_muzzleEffect is null || _effectSpawnTrans is not { } at) return;
        PoolServices.SpawnEffect(_muzzleEffect, at.Position, at.Rotation, _setParentForMuzzle ? at : null, _muzzleScale);
    }
}
