/*
 * Runs one endless routine from the start, which flips the sign of the angle after each turn, so
 * that every second turn undoes the one before.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Turns to one side, waits, and turns back, for ever.</summary>
public sealed class CraneRotator : Component
{
    [Setting("Degrees about its own axes.")] Vector3 _rotateAngle = new(0, 180, 0);
    [Setting("Seconds of a turn.")] float _duration = 3;
    [Setting("Seconds between two.")] float _intervalTime = 1;

    protected override void OnStarted() => StartRoutine(Work());

    IEnumerator<Wait> Work()
    {
        for (var way = _rotateAngle; ; way = -way)
        {
            Transform.SpinBy(way, _duration).WithEase(Ease.Linear);
            // The tween runs alongside the routine, so the wait must cover the turn and the pause:
            // 3 + 1 = 4 seconds by default.
            yield return Wait.Seconds(_duration + _intervalTime);
        }
    }
}
