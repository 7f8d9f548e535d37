namespace Drellix.Game.Battle.Strategies;

/// <summary>Follows the target until the shot leaves.</summary>
public sealed class AimTracking : AAimStrategy
{
    public override Vector3 CurrentTarget => GetTargetPosition();

    public override IEnumerable<Wait> DoAiming()
    {
        for (float left = _aimTime; left > 0; left -= GameTime.StepLength)
        {
            AimManual();
            yield return Wait.Step;
        }
        if (_alertEffect.Length == 0) yield break;
        PlayEffects();
        for (float left = _alertAttackTime; left > 0; left -= GameTime.StepLength)
        {
            AimManual();
            yield return Wait.Step;
        }
        StopEffects();
    }

    public override void AimManual() => TurnTo(CurrentTarget);
}
