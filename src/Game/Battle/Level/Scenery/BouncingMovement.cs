/*
 * Each frame lowers Speed while any is left, then does one thing: carries on a hop already begun,
 * plans the next while Speed is above the threshold, or glides on what remains. PlanHop fixes a
 * curve from the speed of that moment, and Hop follows it to its end even if Speed drops below the
 * threshold on the way. Up is negative Z, and the ground lies at Z 0.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Hops over the ground while it is fast, glides when it is slow, and comes to rest.</summary>
public sealed class BouncingMovement : Component
{
    /// <summary>World units a second with which a thing in the air sinks while it glides.</summary>
    const float Sinking = 10;

    [Setting("World units a second.")] public float InitialSpeed { get; private set; } = 5;
    [Setting("The larger, the lower it hops.")] float _heightDivision = 3;
    [Setting("World units a second that it loses in one.")] float _deceleration = 1;
    [Setting("Seconds of a hop.")] float _firstLoopTime = 1.5f;
    [Setting("World units a second; below, it glides.")] float _speedThresholdForNormalMovement = 3;

    Vector3 _origin, _height, _dest;
    float _timeCounter;
    bool _isHopping;

    public float Speed { get; private set; }

    public Vector3 Direction { get; private set; }

    /// <summary>Fast enough to hop.</summary>
    public bool IsMoving => Speed > _speedThresholdForNormalMovement;

    /// <summary>
    /// May come in mid-air: the hop is dropped, and the next frame plans or glides from wherever
    /// the thing is.
    /// </summary>
    public void StartMoving(Vector3 direction, float speed)
    {
        Speed = speed;
        Direction = direction.WithZ(0).Normal();
        _isHopping = false;
        _timeCounter = 0;
    }

    protected override void OnFrame()
    {
        float seconds = World.Time.Delta;
        if (Speed > 0) Speed -= _deceleration * seconds;
        if (_isHopping) Hop(seconds);
        else if (IsMoving) PlanHop();
        else if (Speed > 0) Glide(seconds);
    }

    void PlanHop()
    {
        _origin = Transform.Position;
        // Way under steady braking, v * t - a * t * t / 2: at speed 5 with the defaults, 7.5 -
        // 1.125 = 6.375 units.
        float way = Speed * _firstLoopTime - _deceleration * _firstLoopTime * _firstLoopTime / 2;
        _dest = (_origin + Direction * way).WithZ(0);
        // Control point of a quadratic curve, which rises only half as high: from the ground at
        // speed 5 it lies 1.67 up, and the hop peaks at 0.83.
        _height = (_origin + _dest) / 2 - new Vector3(0, 0, Speed / _heightDivision);
        _isHopping = true;
    }

    void Hop(float seconds)
    {
        _timeCounter += seconds / _firstLoopTime;
        // The cap makes the last frame land exactly on _dest, however long that frame was.
        float t = MathF.Min(_timeCounter, 1), back = 1 - t;
        Transform.Position = back * back * _origin + 2 * back * t * _height + t * t * _dest;
        if (t < 1) return;
        _timeCounter = 0;
        _isHopping = false;
    }

    void Glide(float seconds)
    {
        var place = Transform.Position + Direction * (Speed * seconds);
        // Sinking adds to Z, and the cap at 0 keeps it from going below the ground.
        Transform.Position = place.WithZ(MathF.Min(0, place.Z + Sinking * seconds));
    }
}
