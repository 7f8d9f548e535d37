/*
 * DoAiming turns the gun after the target for _aimTime, then stores the target's position and
 * holds the gun on it through the warning. CurrentTarget and AimManual go by that stored place
 * until the next aiming replaces it.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Follows the target while it aims. The shot goes where that was when the warning began.</summary>
public sealed class AimHybrid : AAimStrategy
{
    Vector3 _aimPosition;
    bool _isAiming;

    public override Vector3 CurrentTarget => _aimPosition;

    public override IEnumerable<Wait> DoAiming()
    {
        _isAiming = true;
        for (float left = _aimTime; left > 0; left -= GameTime.StepLength)
        {
            TurnTo(GetTargetPosition());
            yield return Wait.Step;
        }
        _aimPosition = GetTargetPosition();
        for (float left = StartWarning(); left > 0; left -= GameTime.StepLength)
        {
            AimManual();
            yield return Wait.Step;
        }
        StopEffects();
        _isAiming = false;
    }

    public override void AimManual() => TurnTo(_aimPosition);

    public override void AimNormal(bool isShooting)
    {
        // Otherwise this would turn the gun back to the live target during the warning or the
        // shot.
        if (!isShooting && !_isAiming) base.AimNormal(isShooting);
    }

    public override void ResetAim()
    {
        base.ResetAim();
        // A routine stopped midway never reaches its own last line, and AimNormal would stay
        // switched off.
        _isAiming = false;
    }
}
