namespace Drellix.Game.Battle.Strategies;

/// <summary>Looks at its target all the time, and shows it the broadside while it is in range.</summary>
public sealed class MilitaryHelicopterAimBehaviour : ADirectAimBehaviour
{
    /// <summary>Degrees in a physics step.</summary>
    const float SwingSpeed = 5;

    /// <summary>Degrees from the target, clockwise.</summary>
    const float Broadside = -90;

    [Setting("The part that shows its side.")] Transform _rotateBaseWhenShoot;

    Quaternion _originBase;

    protected override Vector3 Facing => TargetPosition - Here;

    public override void Init(float attackRange)
    {
        base.Init(attackRange);
        _originBase = _rotateBaseWhenShoot.LocalRotation;
    }

    public override void AimUpdate(float deltaTime, bool isShooting, bool inAttackRange)
    {
        base.AimUpdate(deltaTime, isShooting, inAttackRange);
        if (isShooting || inAttackRange)
        {
            var side = Heading.OfUnit((TargetPosition - Here).Flat().Turned(Broadside).At(0));
            _rotateBaseWhenShoot.Rotation = Rotations.Toward(_rotateBaseWhenShoot.Rotation, side, SwingSpeed);
        }
        else _rotateBaseWhenShoot.LocalRotation = Rotations.Toward(_rotateBaseWhenShoot.LocalRotation, _originBase, SwingSpeed);
    }
}
