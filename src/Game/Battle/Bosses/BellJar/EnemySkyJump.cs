/*
 * Lifts the body straight up, waits and drops it on a mark. The landing is read after the way up
 * and kept for mark and slam, so the squad has the delay to get away.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Jumps out of the picture, and slams down later.</summary>
public sealed class EnemySkyJump : AJumpAction
{
    [Setting] Easing _flyUpCurve = Ease.Linear;
    [Setting] Easing _slamCurve = Ease.Linear;
    [Setting("Seconds from the mark to the slam.")] float _delaySlam = 0.8f;
    [Setting("Seconds of the way down.")] float _slamDuration = 0.3f;
    [Setting("As the mark appears.")] Calls _onStartSlam = new();

    protected override IEnumerator<Wait> Jump()
    {
        yield return Wait.For(_moveBody.MoveTo(Axis.Z, -_height, _flightDuration).WithEase(_flyUpCurve));
        var landing = Landing;
        _onStartSlam.Run();
        Mark(landing);
        yield return Wait.StepSeconds(_delaySlam);
        // The body still hangs above its take-off, so this covers the way sideways as well as
        // down.
        yield return Wait.For(_moveBody.MoveTo(landing, _slamDuration).WithEase(_slamCurve));
        Land();
    }
}
