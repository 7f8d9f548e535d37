/*
 * Locks on to the best target on screen and holds it while it lives, is in range and has a free
 * line. FindTarget tests the lock first and searches only once that fails. Its flag then steers
 * the rest: with a lock only RotationToTarget has an effect, without one only RestRotation.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Keeps its target while that is in range and in sight.</summary>
public sealed class LockAndShootRailAiming : AAiming
{
    ICombat? _currentAimingTarget;
    bool _isTargetLock;

    public bool IsAimResting => false;

    /// <summary>The enemy can no longer be aimed at.</summary>
    public void ConfirmLockingTarget(BaseEnemy enemy)
    {
        // Ends the lock only if this enemy is the one held; the next FindTarget then searches.
        if (_currentAimingTarget == (ICombat)enemy) DropLock();
    }

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        if (_isTargetLock && HoldsLock(currentPosition.Flat(), range, layerMask, exceptionTag)) return;
        // Clears HasTarget before the search, which returns early if it finds nobody.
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
        if (_isTargetLock) base.RotationToTarget(rotator, targetPosition);
    }

    public override void RestRotation(Transform rotator, Quaternion restRotation)
    {
        if (!_isTargetLock) base.RestRotation(rotator, restRotation);
    }

    bool HoldsLock(Vector2 from, float range, int layerMask, string exceptionTag)
    {
        // A missing fighter gives null, which is not false, and so ends the lock too.
        if (!Target.IsAlive() || _currentAimingTarget?.IsDestroyed() != false) return false;
        var way = Target.Position.Flat() - from;
        float distance = way.Length();
        // Size is not subtracted here, as it is when a target is chosen.
        if (distance > range) return false;
        return !World.Current.Physics.Ray(from, way, distance, layerMask, out _) || (exceptionTag.Length > 0 && Target.Object.Tag == exceptionTag);
    }

    void DropLock()
    {
        _isTargetLock = false;
        _currentAimingTarget = null;
        HasTarget = false;
    }
}
