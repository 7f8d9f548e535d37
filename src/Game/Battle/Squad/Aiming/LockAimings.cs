/*
 * Aims guns that hold on to a target or turn at a limited speed, with TargetChoice picking
 * whenever a new target is needed. FindTarget has to run before the turning methods of a step,
 * because the two rail aimings set a flag there that decides whether the gun may turn or go to
 * rest. LockAiming keeps its target by life and range, and RailGunLockAiming adds a pause to it.
 * LockAndShootRailAiming also asks for a free line, while LaserLockAiming chooses anew on each
 * call and smooths only the turning.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Keeps its target while that lives and stays in range.</summary>
public class LockAiming : AAiming
{
    /// <summary>
    /// The fighter that Target belongs to. Null means that nothing is held, and the next search
    /// starts afresh.
    /// </summary>
    protected ICombat? _cached;

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        if (_cached is not null && KeepsTarget(currentPosition, range)) return;
        _cached = null;
        var choice = new TargetChoice(currentPosition.Flat(), range, layerMask, exceptionTag);
        choice.LookAtAll(OnScreen);
        HasTarget = choice.IsAnyThere;
        if (choice.Target is null) return;
        Target = choice.Target;
        _cached = choice.Combat;
    }

    /// <summary>
    /// The `!` on _cached holds because FindTarget asks for null first. Distance goes to the middle
    /// of the target, without its size.
    /// </summary>
    bool KeepsTarget(Vector3 position, float range) =>
        Target.IsAlive() && !_cached!.IsDestroyed() && Vector2.Distance(position.Flat(), Target.Position.Flat()) <= range;
}

/// <summary>Neither looks for another target nor turns while the gun recovers from a shot.</summary>
public sealed class RailGunLockAiming : LockAiming
{
    /// <summary>
    /// Set by FindTarget and read by both turning methods, so one step sees the same answer
    /// throughout.
    /// </summary>
    bool _isLockTarget;

    /// <summary>Seconds.</summary>
    public float CoolDownCompleteFire { get; private set; }

    public void SetCoolDown(float time) => CoolDownCompleteFire = time;

    /// <summary>The enemy can no longer be aimed at.</summary>
    public void ConfirmTarget(BaseEnemy enemy)
    {
        // News of any enemy but the held one changes nothing. HasTarget stays as it was until the
        // next search that is not paused.
        if (_cached != (ICombat)enemy) return;
        Target = null;
        _cached = null;
    }

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        // Read before the time is taken off, so the call that brings it to 0 is still paused. With
        // steps of 0.02 and a time of 0.05, three calls are paused and the fourth searches.
        _isLockTarget = CoolDownCompleteFire > 0;
        CoolDownCompleteFire = MathF.Max(0, CoolDownCompleteFire - GameTime.StepLength);
        if (!_isLockTarget) base.FindTarget(currentPosition, range, layerMask, exceptionTag);
    }

    public override void RotationToTarget(Transform rotator, Vector3 targetPosition)
    {
        if (!_isLockTarget) base.RotationToTarget(rotator, targetPosition);
    }

    public override void RestRotation(Transform rotator, Quaternion restRotation)
    {
        if (!_isLockTarget) base.RestRotation(rotator, restRotation);
    }
}

/// <summary>Keeps its target while that is in range and in sight.</summary>
public sealed class LockAndShootRailAiming : AAiming
{
    ICombat? _currentAimingTarget;
    bool _isTargetLock;

    public bool IsAimResting => false;

    /// <summary>The enemy can no longer be aimed at.</summary>
    public void ConfirmLockingTarget(BaseEnemy enemy)
    {
        if (_currentAimingTarget == (ICombat)enemy) DropLock();
    }

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        if (_isTargetLock && HoldsLock(currentPosition.Flat(), range, layerMask, exceptionTag)) return;
        // Has to come before the search: if that finds nothing, the method returns early, and
        // HasTarget must be false by then.
        DropLock();
        var choice = new TargetChoice(currentPosition.Flat(), range, layerMask, exceptionTag);
        choice.LookAtAll(OnScreen);
        if (choice.Target is null) return;
        Target = choice.Target;
        _currentAimingTarget = choice.Combat;
        HasTarget = true;
        _isTargetLock = true;
    }

    public override void RotationToTarget(Transform rotator, Vector3 targetPosition)
    {
        // Without a lock the gun keeps its rotation, even if the caller still passes a position.
        if (_isTargetLock) base.RotationToTarget(rotator, targetPosition);
    }

    public override void RestRotation(Transform rotator, Quaternion restRotation)
    {
        if (!_isTargetLock) base.RestRotation(rotator, restRotation);
    }

    bool HoldsLock(Vector2 from, float range, int layerMask, string exceptionTag)
    {
        // The comparison with false also covers null: no fighter held counts as no lock.
        if (!Target.IsAlive() || _currentAimingTarget?.IsDestroyed() != false) return false;
        var way = Target.Position.Flat() - from;
        float distance = way.Length();
        if (distance > range) return false;
        // A hit on the way is forgiven if the held target itself bears the tag, whatever the ray
        // struck.
        return !World.Current.Physics.Ray(from, way, distance, layerMask, out _) || (exceptionTag.Length > 0 && Target.Object.Tag == exceptionTag);
    }

    void DropLock()
    {
        // These three change together, so HasTarget is true just while a lock is held. Target
        // keeps its last value.
        _isTargetLock = false;
        _currentAimingTarget = null;
        HasTarget = false;
    }
}

/// <summary>Turns slowly, once it has found its first target.</summary>
public sealed class LaserLockAiming : AAiming
{
    /// <summary>
    /// World rotation given last, from which the next limited turn starts.
    /// </summary>
    Quaternion _cachedPreviousQuat;

    /// <summary>Degrees a call.</summary>
    float _rotationSpeed = 90;

    public bool IsFirstShot { private get; set; } = true;

    /// <param name="speed">Degrees a second.</param>
    public void SetRotationSpeed(float speed) => _rotationSpeed = GameTime.StepLength * speed;

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        var choice = new TargetChoice(currentPosition.Flat(), range, layerMask, exceptionTag);
        choice.LookAtAll(OnScreen);
        HasTarget = choice.IsAnyThere;
        if (choice.Target is not null) Target = choice.Target;
    }

    public override void RotationToTarget(Transform rotator, Vector3 targetPosition)
    {
        var wanted = Heading.OfUnit(rotator.Position - targetPosition);
        // The first aim takes the wanted rotation at once; later ones move at most _rotationSpeed
        // degrees nearer to it.
        _cachedPreviousQuat = IsFirstShot ? wanted : Rotations.Toward(_cachedPreviousQuat, wanted, _rotationSpeed);
        IsFirstShot = false;
        rotator.Rotation = _cachedPreviousQuat;
    }

    public override void RestRotation(Transform rotator, Quaternion restRotation)
    {
        // Going to rest ends the pursuit, so the next target is faced at once, without a slow
        // turn.
        IsFirstShot = true;
        rotator.LocalRotation = Rotations.Toward(rotator.LocalRotation, restRotation, _rotationSpeed);
        // Read back after the local rotation is set, since this field is in world space.
        _cachedPreviousQuat = rotator.Rotation;
    }
}
