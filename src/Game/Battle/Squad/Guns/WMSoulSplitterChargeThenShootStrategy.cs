/*
 * Draws aiming rays from the gun to what they hit while _isWarning is set. StartAiming sets it,
 * and OnStep then places the rays anew in each step; a shot or CancelAiming clears it.
 * TriggerShoot fires in the same call, hides the rays and lets ShowAgain bring them back after a
 * delay.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Shows where its shots will go while it aims.</summary>
public sealed class WMSoulSplitterChargeThenShootStrategy : AGunAnimator
{
    /// <summary>World units.</summary>
    const float LongestRay = 70;

    [Setting("World units.")] float _radiusCast = 0.05f;
    [Setting("Seconds from a shot until the rays come back.")] float _delayEnableTime = 0.4f;
    [Setting("The rays; each looks along its forward axis.")] Stroke[] _lineRenderers = [];
    [Setting("As the shot leaves.")] Calls _onTriggeredShoot = new();

    bool _isWarning;

    public override void StartAiming() => _isWarning = true;

    public override void CancelAiming()
    {
        // Ends a waiting ShowAgain, which would otherwise switch the rays on again after the
        // cancel.
        StopRoutines();
        HideRays();
    }

    public override void TriggerShoot()
    {
        _onTriggeredShoot.Run();
        TriggeredShoot();
        HideRays();
        StartRoutine(ShowAgain());
    }

    public override void SetShootClipSpeed(float speed)
    {
    }

    protected override void OnStep()
    {
        if (!_isWarning) return;
        foreach (var line in _lineRenderers) Place(line);
    }

    protected override void OnDisabled() => HideRays();

    void Place(Stroke line)
    {
        var from = line.Transform.Position;
        var way = line.Transform.Forward.WithZ(0).Normal();
        if (!World.Physics.CircleCast(from.Flat(), _radiusCast, way.Flat(), LongestRay, LevelServices.RAYCAST_ALL, out var hit)) return;
        line.Enabled = true;
        // The ray stays level at the height of its origin and ends 0.1 short of the hit: 9.9 units
        // long for a hit 10 away.
        line.Set(from, from + way * (Vector2.Distance(from.Flat(), hit.Point) - 0.1f));
    }

    IEnumerator<Wait> ShowAgain()
    {
        yield return Wait.Seconds(_delayEnableTime);
        StartAiming();
    }

    void HideRays()
    {
        // Without this the next step could enable the lines again.
        _isWarning = false;
        foreach (var line in _lineRenderers) line.Enabled = false;
    }
}
