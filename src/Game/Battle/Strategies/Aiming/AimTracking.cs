namespace Drellix.Game.Battle.Strategies;

/// <summary>Follows the target until the shot leaves.</summary>
public class AimTracking : AAimStrategy
{
    public override Vector3 CurrentTarget => GetTargetPosition();

    /// <summary>Where the gun looks.</summary>
    protected virtual Vector3 AimPoint => CurrentTarget;

    public override IEnumerable<Wait> DoAiming()
    {
        for (float left = _aimTime; left > 0; left -= GameTime.StepLength)
        {
            AimManual();
            yield return Wait.Step;
        }
        for (float left = StartWarning(); left > 0; left -= GameTime.StepLength)
        {
            AimManual();
            yield return Wait.Step;
        }
        StopEffects();
    }

    public sealed override void AimManual() => TurnTo(AimPoint);
}

public sealed class AimTrackingSetRandom : AimTracking
{
    [Setting] ShotRoll _roll;

    protected override SceneObject[] ChooseWarning() => _roll.Roll(World.Random, _alertEffect);
}

/// <summary>For gunners above the ground: the gun looks at where the target is seen at its own height.</summary>
public sealed class RoofTopAimTracking : AimTracking
{
    protected override Vector3 AimPoint => World.Scenery.Cameras.Main?.ThroughToPlane(CurrentTarget, _aimRig.Position.Z) ?? CurrentTarget;
}
