namespace Drellix.Game.Battle.Bosses;

/// <summary>A gun that turns slowly, and fires single shots while it looks at the squad.</summary>
public sealed class BossLockAimingShot : ABossShooting
{
    /// <summary>See <see cref="Rotations.AreNear"/>.</summary>
    const float Tolerance = 0.01f;

    [Setting("Degrees a second.")] float _rotateSpeed = 60;

    public override bool IsEndless => !HasStop;

    protected override bool HasVolleys => false;

    protected override bool MayBegin() => IsFacing(Tolerance);

    protected override void Turn() => Heading.TurnTo(rotateBody, AimPoint, _rotateSpeed);
}
