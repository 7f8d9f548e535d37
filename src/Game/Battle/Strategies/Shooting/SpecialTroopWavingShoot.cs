/*
 * Sweeps a rig between two angles and lets another strategy fire at intervals on the way. Init
 * sets up that strategy and the interval, and Shoot starts the Sweep routine: fast to the start,
 * slowly across while firing, and fast back to rest. Turn does one step of each stretch and says
 * when its goal is reached. _isShooting covers the whole run, including the way back.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Sweeps the gun from one side to the other, and fires several times on the way.</summary>
public sealed class SpecialTroopWavingShoot : AEnemyShootStrategy
{
    /// <summary>The gun turns so much faster before and after the sweep.</summary>
    const float Haste = 3;

    /// <summary>
    /// Squared degrees: a goal counts as reached within 0.1 degrees.
    /// </summary>
    const float NearSquared = 0.01f;

    static readonly int _isAim = Animator.IdOf("IsAim");

    [Setting("What it fires each time.")] AEnemyShootStrategy _linearShoot;
    [Setting("Times in one sweep.")] int _totalShoot = 4;
    [Setting] Animator? _animator;
    [Setting("The part that sweeps.")] Transform _rotateRig;
    [Setting("Degrees in a physics step.")] float _rotateSpeed = 1;
    [Setting("Degrees.")] Vector3 _startEuler = new(0, 40, 0);
    [Setting("Degrees.")] Vector3 _toEuler = new(0, -20, 0);
    [Setting("Degrees at rest.")] Vector3 _originEuler;

    /// <summary>
    /// The angles are tracked here; the rig is only written to and never read back.
    /// </summary>
    Vector3 _currentEuler;
    float _mainRotateTime;
    bool _isShooting;
    Routine? _sweep;

    public override bool IsShooting => _isShooting;

    public override void Init(Transform barrel, Transform? target)
    {
        _linearShoot.Init(barrel, target);
        // Seconds between shots: from 40 to -20 is 60 degrees, at 1 degree a step 60 steps, and
        // shared among 4 shots 15 steps each.
        _mainRotateTime = (_toEuler - _startEuler).Length() / _rotateSpeed * GameTime.StepLength / _totalShoot;
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        _sweep ??= PrepareRoutine(Sweep());
        _sweep.Start();
    }

    /// <summary>The gun stays where it is, and sweeps on from there.</summary>
    public override void StopShoot()
    {
        // A stopped routine does not reach its own last lines, so the aim switch and the flag are
        // reset here; otherwise IsShooting would stay true.
        _sweep?.Stop();
        _linearShoot.StopShoot();
        _animator?.SetSwitch(_isAim, false);
        _isShooting = false;
    }

    protected override void OnCreated() => _currentEuler = _originEuler;

    /// <summary>Who fell in the middle of a sweep comes back with the gun at rest.</summary>
    protected override void OnDisabled()
    {
        _isShooting = false;
        _currentEuler = _originEuler;
        _rotateRig.LocalEuler = _originEuler;
    }

    IEnumerable<Wait> Sweep()
    {
        _animator?.SetSwitch(_isAim, true);
        _isShooting = true;
        while (!Turn(_startEuler, _rotateSpeed * Haste)) yield return Wait.Step;
        // The time starts at 0, so no shot falls at the very start of the sweep.
        for (float elapsed = 0; !Turn(_toEuler, _rotateSpeed);)
        {
            elapsed += GameTime.StepLength;
            if (elapsed > _mainRotateTime)
            {
                elapsed = 0;
                _linearShoot.Shoot();
            }
            yield return Wait.Step;
        }
        _animator?.SetSwitch(_isAim, false);
        while (!Turn(_originEuler, _rotateSpeed * Haste)) yield return Wait.Step;
        _isShooting = false;
    }

    bool Turn(Vector3 goal, float speed)
    {
        // Tested before moving, so the step that arrives still returns false and the next call
        // returns true without turning.
        if (Vector3.DistanceSquared(_currentEuler, goal) <= NearSquared) return true;
        // Each axis moves by up to the full speed on its own, so one with less to turn arrives
        // earlier.
        _currentEuler.X = Vectors.Toward(_currentEuler.X, goal.X, speed);
        _currentEuler.Y = Vectors.Toward(_currentEuler.Y, goal.Y, speed);
        _currentEuler.Z = Vectors.Toward(_currentEuler.Z, goal.Z, speed);
        _rotateRig.LocalEuler = _currentEuler;
        return false;
    }
}
