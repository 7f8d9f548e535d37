/*
 * Accompanies the shots of the base gun with sounds and effects that follow the time since the
 * last shot. _charged holds that time: Shoot sets it to 0 and OnStep counts it up. It does not
 * hold back a shot; the base gun's fire rate decides when one is due. Signals about enemies that
 * cannot be targeted are passed to the aiming if it is a RailGunLockAiming.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Hums between two shots, louder when it is charged, and warns of the next one.</summary>
public sealed class RailGun : PlayerGun
{
    const string ChargeSound = "railgun_charge", HoldSound = "railgun_hold", FireSound = "rail_gun_firing";

    [Setting("Seconds after a shot at which it is charged.")] float _timeCharge = 1;
    [Setting("Effect while the gun is charged.")] SceneObject? _reloadFXs;
    [Setting("Effect until the gun is charged.")] SceneObject? _idleFXs;
    [Setting("While it aims.")] SceneObject? _warningFX;
    [Setting("Seconds after a shot in which it stays as it is.")] float _coolDown = 1;
    [Inject] readonly SignalBus _signal;

    float _charged;

    bool IsCharged => _charged >= _timeCharge;

    protected override void OnCreated()
    {
        base.OnCreated();
        _signal.Subscribe<EnemyUntargetableSignal>(OnTargetable);
    }

    protected override void OnStep()
    {
        base.OnStep();
        bool was = IsCharged;
        // The value is 0 in the first step and in the step of a shot, since base.OnStep has just
        // run and may have called Shoot; so the sound starts once for each charge.
        if (_charged == 0) AudioManager.Play2DSfx(ChargeSound);
        _charged += GameTime.StepLength;
        if (IsCharged && !was) AudioManager.Play2DSfx(HoldSound);
        _reloadFXs?.SetActive(IsCharged);
        _idleFXs?.SetActive(!IsCharged);
        // An aiming of another type has no cooldown to check, so it counts as ready here.
        _warningFX?.SetActive(HasTarget && MayFire && Aiming is not RailGunLockAiming { CoolDownCompleteFire: > 0 });
    }

    protected override void OnDisabled() => AudioManager.StopSpecificSfx(HoldSound);

    protected override void Shoot(Transform target)
    {
        AudioManager.StopSpecificSfx(HoldSound);
        AudioManager.Play2DSfx(FireSound);
        (Aiming as RailGunLockAiming)?.SetCoolDown(_coolDown);
        _charged = 0;
        base.Shoot(target);
    }

    void OnTargetable(EnemyUntargetableSignal signal)
    {
        if (!signal.targetable) (Aiming as RailGunLockAiming)?.ConfirmTarget(signal.baseEnemy);
    }
}
