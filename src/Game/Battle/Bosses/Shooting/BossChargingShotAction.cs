/*
 * Repeats turning, charging, firing and resting in Work, _chargeTimes times over. Turn moves the
 * rig by one physics step and says whether it has arrived, so it serves both the wait before a
 * charge and the following during one. The shot is left to _shootStrategy, which
 * OnPlayerTransChange supplies with the muzzle and a target, first from Init.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns a gun to the squad, charges it for all to see, and fires; so many times.</summary>
public sealed class BossChargingShotAction : ARoutineAction, IChecked
{
    const float Close = 0.001f;

    [Setting("Turns to the squad.", Required = true)] Transform _gunRotateRig;
    [Setting("The muzzle.", Required = true)] Transform _barrel;
    [Setting("Turns before it charges.")] bool _animToTarget = true;
    [Setting("Turns back to how it stood at first, and fires at the target below.")] bool _manualAiming;
    [Setting("What it fires at; left out, the squad.")] Transform? _target;
    [Setting] AEnemyShootStrategy _shootStrategy;
    [Setting("Shots.")] int _chargeTimes = 2;
    [Setting("Seconds of each charge. The last one counts for all that follow.")] float[] _chargesTime = [];
    [Setting("While it charges.")] SceneObject? _chargeEffect;
    [Setting("As a charge begins.")] Calls _onStartCharingEvent = new();
    [Setting("Seconds after a shot.")] float _waitEndTime = 0.5f;
    [Setting("Degrees a second.")] float _gunRotateSpeed = 135;
    [Setting("Follows the squad up to the shot.")] bool _alwayLockOn;
    [Inject] readonly PlayerTransform _playerTransform;

    Quaternion _originRotation;

    public IEnumerable<string> Check()
    {
        if (_chargesTime.Length == 0) yield return "chargesTime is empty; nobody could see the shot coming.";
        if (_shootStrategy.FindMiss(_gunRotateRig, _barrel) is { } miss) yield return miss;
    }

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        // The pose to which manual aiming returns. It is local, so it holds relative to the
        // parent, however that turns.
        _originRotation = _gunRotateRig.LocalRotation;
        OnPlayerTransChange();
    }

    /// <summary>
    /// The target of the template counts only with _manualAiming; without it the strategy gets the
    /// squad, whatever _target holds.
    /// </summary>
    protected override void OnPlayerTransChange() => _shootStrategy.Init(_barrel, _manualAiming ? _target : _playerTransform.Value);

    protected override IEnumerator<Wait> Work()
    {
        for (int shot = 0; shot < _chargeTimes; shot++)
        {
            while (_animToTarget && !Turn()) yield return Wait.Step;
            _chargeEffect?.Show();
            _onStartCharingEvent.Run();
            // With times of 1 and 0.5, four shots charge for 1, 0.5, 0.5 and 0.5 seconds. An empty
            // array would give the index -1, which is why Check reports it. The time is counted
            // step by step so that the gun can turn meanwhile.
            for (float left = _chargesTime[Math.Min(shot, _chargesTime.Length - 1)]; left > 0; left -= GameTime.StepLength)
            {
                if (_alwayLockOn) Turn();
                yield return Wait.Step;
            }
            _chargeEffect?.Hide();
            _shootStrategy.Shoot();
            // The last shot has this rest too, before the routine ends.
            yield return Wait.StepSeconds(_waitEndTime);
        }
    }

    protected override void OnStopped()
    {
        // A charge that is cut short would otherwise leave its effect showing.
        _chargeEffect?.Hide();
        _shootStrategy.StopShoot();
    }

    /// <returns>It looks there.</returns>
    bool Turn()
    {
        float degrees = _gunRotateSpeed * GameTime.StepLength;
        if (_manualAiming)
        {
            _gunRotateRig.LocalRotation = Rotations.Toward(_gunRotateRig.LocalRotation, _originRotation, degrees);
            return Rotations.AreNear(_gunRotateRig.LocalRotation, _originRotation, Close);
        }
        var ahead = Heading.OfUnit(_playerTransform.GetPosition - _gunRotateRig.Position);
        _gunRotateRig.Rotation = Rotations.Toward(_gunRotateRig.Rotation, ahead, degrees);
        // Tested after the turn, so the step that arrives also ends the wait in Work. The
        // direction is taken anew in each call, and a squad that moves on can prolong that wait.
        return Rotations.AreNear(_gunRotateRig.Rotation, ahead, Close);
    }
}
