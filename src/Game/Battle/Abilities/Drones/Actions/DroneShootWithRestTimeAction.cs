/*
 * Fires rows of shots with one timer: the count wraps to 0 after the last shot of a row, and that
 * picks the long interval instead of the short delay.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Some shots in a row, then a rest.</summary>
public sealed class DroneShootWithRestTimeAction : ADroneShootAction
{
    [Setting("Shots in a row.")] int _shotTimes = 4;
    [Setting("Seconds between two shots of a row.")] float _delayBetween = 0.1f;

    float _counter;
    int _shootTimesCount;

    protected override void RotateAndShoot(Transform target)
    {
        if (_counter > 0) return;
        Shoot(target);
        _shootTimesCount = (_shootTimesCount + 1) % _shotTimes;
        _counter = _shootTimesCount == 0 ? AttackInterval : _delayBetween;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);

    protected override void OnStopped()
    {
        base.OnStopped();
        // A row cut short by a stop is not resumed.
        _shootTimesCount = 0;
    }
}
