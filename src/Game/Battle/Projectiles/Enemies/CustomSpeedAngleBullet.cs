/*
 * Flies as its base does until _timeAlter, then turns by _angleAlter and multiplies its speed,
 * once in a flight. SetAlterData replaces the values of the template and stays in force until it
 * is called again.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Takes another way and another speed once, after some time.</summary>
public sealed class CustomSpeedAngleBullet : EnemyBulletBaseVly
{
    [Setting("Seconds since the shot; 0 for never.")] float _timeAlter;
    [Setting("Degrees, counter-clockwise.")] float _angleAlter;

    [Setting("Looks to the right, and is turned over for a bullet that goes to the left.")] Transform? _side;

    float _speedRatio = 1;
    bool _altered;

    /// <param name="timeAlter">Seconds since the shot; 0 for never.</param>
    /// <param name="alterSpeedRatio">Of the speed of its table.</param>
    public void SetAlterData(float timeAlter, float angleAlter, float alterSpeedRatio)
    {
        _timeAlter = timeAlter;
        _angleAlter = angleAlter;
        _speedRatio = alterSpeedRatio;
        _side?.LocalRotation = Rotations.FromEuler(new Vector3(0, 0, angleAlter > 0 ? 180 : 0));
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        // Allows the change anew for the next flight; the base has just put back the speed that
        // the ratio had altered.
        _altered = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_shooting && !_altered && _timeAlter > 0 && _selfTimeCount >= _timeAlter)
        {
            // The time stays past _timeAlter, so without this mark it would turn and change its
            // speed in each step. From 90 degrees and speed 6, -45 and a ratio of 0.5 give 45
            // degrees and speed 3.
            _altered = true;
            MAngle += _angleAlter;
            Transform.Rotation = Heading.OfShot(MAngle);
            _speed *= _speedRatio;
        }
        base.UpdateMove(deltaTime);
    }
}
