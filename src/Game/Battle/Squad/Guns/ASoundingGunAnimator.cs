namespace Drellix.Game.Battle.Squad;

/// <summary>Guns that are heard with each shot.</summary>
public abstract class ASoundingGunAnimator : AGunAnimator
{
    [Setting(Names = "Sound")] string _sfxName = "";

    public override void TriggeredShoot()
    {
        base.TriggeredShoot();
        if (_sfxName.Length > 0) AudioManager.Play2DSfx(_sfxName);
    }
}

/// <summary>A shot leaves as soon as it is due.</summary>
public sealed class WMShootOnFireRateAnimtor : ASoundingGunAnimator
{
    [Setting("The case of the shell.", PlaysOnce = true)] SceneObject? _cartoucheEffect;
    [Setting("Where the case leaves.")] Transform? _cartoucheSpawnTrans;

    public override void TriggerShoot()
    {
        TriggeredShoot();
        if (_cartoucheEffect is not null && _cartoucheSpawnTrans is { } at) PoolServices.SpawnEffect(_cartoucheEffect, at.Position, at.Rotation, at);
    }

    public override void SetShootClipSpeed(float speed)
    {
    }
}

/// <summary>The gun of a squad vehicle: the faster it fires, the faster its recoil.</summary>
public sealed class WMShootOnTweenAnimator : ASoundingGunAnimator
{
    public override void TriggerShoot() => TriggeredShoot();

    public override void SetShootClipSpeed(float speed) => RecoilPace = speed;
}

/// <summary>The shot leaves at a mark of the gun's animation, which calls back through a <see cref="TriggeredShootEventHandler"/>.</summary>
public class WmShootOnAnimationAnimator : ASoundingGunAnimator
{
    static readonly int _shootHash = Animator.IdOf("Shoot"), _speedHash = Animator.IdOf("ShootSpeed"), _cancelHash = Animator.IdOf("CancelShoot");

    [Setting] protected Animator _animator;

    public override void Init(Action onTriggeredShoot)
    {
        base.Init(onTriggeredShoot);
        _animator.SetNumber(_speedHash, 1);
    }

    public override void TriggerShoot() => _animator.SetTrigger(_shootHash);

    public override void SetShootClipSpeed(float speed) => _animator.SetNumber(_speedHash, speed);

    public override void CancelShooting()
    {
        if (!IsShooting) return;
        _animator.SetTrigger(_cancelHash);
        IsShooting = false;
    }
}
