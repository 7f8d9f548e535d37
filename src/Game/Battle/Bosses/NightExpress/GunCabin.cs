/*
 * Runs one cabin as a chain of tweens: doors, gun, then fire. An Active order goes through Mount,
 * which opens the doors or draws the present gun in, and then Fit, which changes the meshes and
 * sends the gun out. StartShoot and StartShootCo act on the gun that _activeGun names, so a gun
 * has to be mounted before they do anything. StopShoot ends the fire and also clears _activeGun,
 * after which a new Active order is needed. The callbacks of the tweens keep the steps in order.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// A cabin of a train with a gun inside: its doors swing open, then the gun comes out, with a nozzle for flames or a lens for a beam. A
/// new order takes the place of one that is still being carried out.
/// </summary>
public sealed class GunCabin : Component
{
    /// <summary>Shares of the train's health below which its cabins fire in bursts, and not at all.</summary>
    const float Hurt = 0.6f, Spent = 0.3f;

    /// <summary>Seconds in which a gun turns back when it is called in.</summary>
    const float TurnBackTime = 1;

    const int Bursts = 3;

    [Setting("Swings open.", Required = true)] Transform _cabinDoor;
    [Setting("Swings open to the other side.")] Transform? _otherDoor;
    [Setting("Degrees of the open door.")] Vector3 _openEuler = new(0, 0, 108);
    [Setting("Degrees of the shut door.")] Vector3 _defaultCloseEuler;
    [Setting("Seconds.")] float _openTime = 0.8f;
    [Setting("What comes out.", Required = true)] Transform _gun;
    [Setting("Where it is inside, seen from the cabin.")] Vector3 _hideLocalPosition;
    [Setting("Where it is outside, seen from the cabin.")] Vector3 _showLocalPosition;
    [Setting("Seconds.")] float _moveTime = 0.8f;
    [Setting("Looks as the gun does at rest.", Required = true)] Transform _originRot;
    [Setting("Seen with flames.")] SceneObject _flameMesh;
    [Setting("Seen with a beam.")] SceneObject _laserMesh;
    [Setting] FlameStream _flameStream;
    [Setting("Size of the flame of a single shot.")] float _shootScale = 2;
    [Setting("Seconds for which a flame keeps its size at first.")] float _waitScaleTime = 2;
    [Setting("Seconds in which it grows.")] float _scaleTime = 3;
    [Setting("Size of a flame that has grown.")] Vector3 _scaleTo = new(2.5f);
    [Setting("Its size at first.")] Vector3 _originScale = Vector3.One;
    [Setting(Names = "Sound")] string _flameSoundName = "boss_20_flame";
    [Setting("The beam.")] SceneObject _laserGun;
    [Setting("Seconds of the first beam.")] float _shootTime1 = 2.6f;
    [Setting("Seconds of each beam of a train that is hurt.")] float _shootTime2 = 2;
    [Setting("Seconds after the first beam.")] float _restTime1 = 0.7f;
    [Setting("Seconds after each beam of a train that is hurt.")] float _restTime2 = 0.8f;
    [Setting(Names = "Sound")] string _laserSoundName = "railgun_charge";
    [Setting("Shown from a gun's arrival to its first shot, with a beam and with flames.")] SceneObject? _laserAim, _flameAim;
    [Setting("Its health decides on the pattern.")] BaseEnemy _boss;

    /// <summary>
    /// The state last ordered, not the one reached: Swing sets it before the doors begin to turn.
    /// It starts as Open, so that the first order to shut really moves the doors.
    /// </summary>
    CabinState _cabinState = CabinState.Open;
    /// <summary>
    /// Set as soon as a gun is ordered, before it is outside. None also tells a pending Fit that
    /// its order was withdrawn.
    /// </summary>
    GunActive _activeGun = GunActive.None;

    /// <summary>It still has to look ahead again.</summary>
    bool _isCalledIn;

    enum CabinState { Open = 0, Close = 1 }

    enum GunActive { None = 0, Laser = 1, Flame = 2 }

    public void ActiveFlameGun() => Mount(GunActive.Flame);

    public void ActiveLaserGun() => Mount(GunActive.Laser);

    public void DeActiveAllGun()
    {
        StopShoot();
        // The doors wait for the end of the gun's move, or they would shut on it. This runs even
        // with no gun mounted, because StopShoot may have cleared _activeGun while the gun was
        // still outside.
        MoveGunIn(() => CloseCabinDoor(null));
    }

    /// <summary>Fires until it is stopped.</summary>
    public void StartShoot()
    {
        HideAim();
        if (_activeGun == GunActive.Laser) SwitchLaser(true);
        else if (_activeGun == GunActive.Flame)
        {
            // The size has to be set before the flame starts. StopShoot puts _originScale back, so
            // this size does not carry over to the growing flame of StartShootCo.
            _flameStream.Transform.LocalScale = new Vector3(_shootScale);
            Burn();
        }
    }

    /// <summary>Fires in a pattern that the train's health chooses.</summary>
    public void StartShootCo()
    {
        // A share from 0 to 1. At exactly 0.6 the train still counts as unhurt, and at exactly 0.3
        // it still fires. With 500 of 1000 left, a beam comes in bursts and a flame shrinks again
        // after it has grown.
        float health = _boss.Health / _boss.MaxHealth;
        if (_activeGun == GunActive.None || health < Spent) return;
        HideAim();
        bool isHurt = health < Hurt;
        StartRoutine(_activeGun == GunActive.Laser ? isHurt ? BeamInBursts() : BeamTwice() : Grow(isHurt));
    }

    public void StopShoot()
    {
        // With no gun mounted there is nothing to end, which makes repeated calls harmless, such
        // as the one in DeActiveAllGun after a forced stop.
        if (_activeGun == GunActive.None) return;
        // Routines end first, so that a waiting pattern cannot switch the beam on again after it
        // is hidden below.
        StopRoutines();
        HideAim();
        AudioManager.StopSpecificSfx(_flameSoundName);
        AudioManager.StopSpecificSfx(_laserSoundName);
        _flameStream.StopShoot();
        // The tween has to go before the size is reset, or a flame that is still growing would
        // overwrite it.
        _flameStream.Transform.KillTweens();
        _flameStream.Transform.LocalScale = _originScale;
        _laserGun.Hide();
        _activeGun = GunActive.None;
    }

    /// <summary>Calls a gun in from the middle of its work.</summary>
    public void ForceStopWhenShooting()
    {
        StopShoot();
        _isCalledIn = true;
        // The gun turns to its rest pose while still outside, and only then does DeActiveAllGun
        // draw it in and shut the doors. _activeGun is already None here, so a new order is
        // accepted during the turn.
        _gun.TurnWorldTo(_originRot.Rotation, TurnBackTime).OnComplete(DeActiveAllGun);
    }

    public void OpenCabinDoor(Action? callback)
    {
        // With the state already Open the callback runs at once, within this call, even if the
        // doors are still swinging. Mount relies on this when the gun is inside but the doors were
        // not shut.
        if (_cabinState == CabinState.Open) callback?.Invoke();
        else Swing(CabinState.Open, _openEuler, callback);
    }

    public void CloseCabinDoor(Action? callback)
    {
        if (_cabinState == CabinState.Close) callback?.Invoke();
        else Swing(CabinState.Close, _defaultCloseEuler, callback);
    }

    public void MoveGunOut(Action? callback) => MoveGun(_showLocalPosition, callback);

    public void MoveGunIn(Action? callback) => MoveGun(_hideLocalPosition, callback);

    protected override void OnDisabled() => StopShoot();

    void Mount(GunActive gun)
    {
        // Ordering the gun that is already mounted changes nothing, so its move or its fire is not
        // restarted.
        if (_activeGun == gun) return;
        bool isOut = _activeGun != GunActive.None;
        _activeGun = gun;
        // The doors stay open during a change of guns: the old one goes in, Fit swaps the meshes
        // out of sight, and the new one comes out.
        if (isOut) MoveGunIn(Fit);
        else OpenCabinDoor(Fit);
    }

    void Fit()
    {
        // It was called in while the doors opened.
        if (_activeGun == GunActive.None) return;
        // The next order may have cut its way back short.
        if (_isCalledIn) _gun.Rotation = _originRot.Rotation;
        _isCalledIn = false;
        _flameMesh.SetActive(_activeGun == GunActive.Flame);
        _laserMesh.SetActive(_activeGun == GunActive.Laser);
        // The aim below is shown as this move begins, since nothing waits for its end.
        MoveGunOut(null);
        if (_activeGun == GunActive.Laser) _laserAim?.Show();
        else _flameAim?.Show();
    }

    void HideAim()
    {
        _laserAim?.Hide();
        _flameAim?.Hide();
    }

    void Swing(CabinState state, Vector3 euler, Action? callback)
    {
        _cabinState = state;
        _cabinDoor.KillTweens();
        _otherDoor?.KillTweens();
        // The second door mirrors the first: 108 degrees on one is -108 on the other. Both take
        // the same time, so the callback hangs on the required door alone.
        _otherDoor?.TurnTo(-euler, _openTime);
        _cabinDoor.TurnTo(euler, _openTime).OnComplete(() => callback?.Invoke());
    }

    void MoveGun(Vector3 place, Action? callback)
    {
        // Ends an earlier move or turn of the gun, so that two tweens do not pull it to different
        // places.
        _gun.KillTweens();
        _gun.MoveLocalTo(place, _moveTime).WithEase(Ease.Linear).OnComplete(() => callback?.Invoke());
    }

    void SwitchLaser(bool isOn)
    {
        if (isOn) AudioManager.Play2DSfx(_laserSoundName);
        else AudioManager.StopSpecificSfx(_laserSoundName);
        _laserGun.SetActive(isOn);
    }

    void Burn()
    {
        _flameStream.ShootBullet();
        AudioManager.Play2DSfx(_flameSoundName);
    }

    IEnumerator<Wait> BeamTwice()
    {
        SwitchLaser(true);
        yield return Wait.StepSeconds(_shootTime1);
        SwitchLaser(false);
        yield return Wait.StepSeconds(_restTime1);
        // This last beam has no end of its own: it stays on until StopShoot. By default it begins
        // 3.3 seconds after the first, 2.6 of beam and 0.7 of rest.
        SwitchLaser(true);
    }

    IEnumerator<Wait> BeamInBursts()
    {
        // By default this takes 3 times 2 + 0.8 seconds, 8.4 in all, and leaves the beam off.
        for (int burst = 0; burst < Bursts; burst++)
        {
            SwitchLaser(true);
            yield return Wait.StepSeconds(_shootTime2);
            SwitchLaser(false);
            yield return Wait.StepSeconds(_restTime2);
        }
    }

    IEnumerator<Wait> Grow(bool shrinks)
    {
        // No size is set here; the flame starts from the one that StopShoot left. It burns on
        // after the routine has ended, until StopShoot.
        Burn();
        yield return Wait.StepSeconds(_waitScaleTime);
        yield return Wait.For(_flameStream.Transform.ScaleTo(_scaleTo, _scaleTime));
        if (shrinks) _flameStream.Transform.ScaleTo(_originScale, _scaleTime);
    }
}
