/*
 * Samples the target once, then turns the gun to that stored point through the aiming time and the
 * warning time. DoAiming is an iterator, so the sample is taken at its first step, not at the
 * call.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>The shot goes where the target was when the aiming began.</summary>
public class AimNoTracking : AAimStrategy
{
    Vector3 _aimPosition;

    public override Vector3 CurrentTarget => _aimPosition;

    public override IEnumerable<Wait> DoAiming()
    {
        _aimPosition = GetTargetPosition();
        for (float left = _aimTime; left > 0; left -= GameTime.StepLength)
        {
            TurnTo(_aimPosition);
            yield return Wait.Step;
        }
        for (float left = StartWarning(); left > 0; left -= GameTime.StepLength)
        {
            TurnTo(_aimPosition);
            yield return Wait.Step;
        }
        StopEffects();
    }

    /// <summary>The gun holds still.</summary>
    public override void AimManual()
    {
    }

    public override void AimNormal(bool isShooting)
    {
        // During a shot the base aim is left out, so this call doesn't turn the gun off the stored
        // point.
        if (!isShooting) base.AimNormal(isShooting);
    }
}

public sealed class AimNoTrackingSetRandom : AimNoTracking
{
    [Setting] ShotRoll _roll;

    protected override SceneObject[] ChooseWarning() => _roll.Roll(World.Random, _alertEffect);
}
