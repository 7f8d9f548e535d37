/*
 * Aims at the best target on screen and turns towards it by a limited angle a call. FindTarget
 * chooses anew each time, RotationToTarget follows, and RestRotation leads back to rest and makes
 * the next aim jump straight to its target.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Turns slowly, once it has found its first target.</summary>
public sealed class LaserLockAiming : AAiming
{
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
        // When nothing can be hit, Target keeps the last one while HasTarget turns false.
        if (choice.Target is not null) Target = choice.Target;
    }

    public override void RotationToTarget(Transform rotator, Vector3 targetPosition)
    {
        var wanted = Heading.OfUnit(rotator.Position - targetPosition);
        // Turns on from the rotation it last gave, not from the rotator's present one, so a turn
        // of the parent in between does not add to it.
        _cachedPreviousQuat = IsFirstShot ? wanted : Rotations.Toward(_cachedPreviousQuat, wanted, _rotationSpeed);
        IsFirstShot = false;
        rotator.Rotation = _cachedPreviousQuat;
    }

    public override void RestRotation(Transform rotator, Quaternion restRotation)
    {
        IsFirstShot = true;
        rotator.LocalRotation = Rotations.Toward(rotator.LocalRotation, restRotation, _rotationSpeed);
        _cachedPreviousQuat = rotator.Rotation;
    }
}
