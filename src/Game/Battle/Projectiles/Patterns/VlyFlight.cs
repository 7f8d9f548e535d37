namespace Drellix.Game.Battle.Projectiles;

/// <summary>How a shot lets a bullet fly. Angles are degrees from up, counter-clockwise; times are seconds since the shot.</summary>
public struct VlyFlight
{
    /// <summary>World units a second. Bullets keep the speed of their tables unless their class heeds this one.</summary>
    public float speed;

    public float angle;

    /// <summary>Change of the speed and of the angle in a second.</summary>
    public float accelSpeed, accelTurn;

    public bool useMaxSpeed, useMinSpeed;
    public float maxSpeed, minSpeed;

    /// <summary>It turns to its target, by so many degrees a second, and by nothing else.</summary>
    public bool homing;
    public Transform? homingTarget;
    public float homingAngleSpeed;

    /// <summary>It sways by half the range to each side.</summary>
    public bool wave;
    public float waveSpeed, waveRangeSize;

    /// <summary>It stands still from one time to the other.</summary>
    public bool pauseAndResume;
    public float pauseTime, resumeTime;

    /// <param name="angleSpeed">Degrees a second.</param>
    public void TurnAfter(Transform? target, float angleSpeed)
    {
        homing = true;
        homingTarget = target;
        homingAngleSpeed = angleSpeed;
    }
}
