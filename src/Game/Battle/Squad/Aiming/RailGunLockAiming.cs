/*
 * Adds a pause after a shot to the lock of its base class. FindTarget counts the time down by one
 * step a call and sets the flag that also stops both turning methods, so it must run once a step
 * and before them.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Neither looks for another target nor turns while the gun recovers from a shot.</summary>
public sealed class RailGunLockAiming : LockAiming
{
    bool _isLockTarget;

    /// <summary>Seconds.</summary>
    public float CoolDownCompleteFire { get; private set; }

    public void SetCoolDown(float time) => CoolDownCompleteFire = time;

    /// <summary>The enemy can no longer be aimed at.</summary>
    public void ConfirmTarget(BaseEnemy enemy)
    {
        // Another enemy's end leaves the lock alone.
        if (_cached != (ICombat)enemy) return;
        Target = null;
        _cached = null;
    }

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        // Taken before the countdown: with 0.03 left and steps of 0.02, this call and the next are
        // paused, the third is not.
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
