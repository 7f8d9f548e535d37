/*
 * Keeps three points and the share of the flight done, from 0 to 1. StartMoving sets them and
 * places the object at once; each step then moves it on, and the subclass hears of the arrival
 * through OnEndMoving.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Flies along a curve of three points, in physics steps, with its nose ahead.</summary>
public abstract class BezierMovingObject : Component
{
    Vector3 _start, _control, _end;
    float _flyTime, _share;
    bool _isFlying;

    /// <param name="flyTime">Seconds.</param>
    protected void StartMoving(Vector3 start, Vector3 control, Vector3 end, float flyTime)
    {
        _start = start;
        _control = control;
        _end = end;
        _flyTime = flyTime;
        _share = 0;
        _isFlying = true;
        Place();
    }

    protected abstract void OnEndMoving();

    protected override void OnStep()
    {
        if (!_isFlying) return;
        // Cut at 1 to land on the end itself: with steps of 0.02 s and a flight of 0.35 s, the
        // 18th step arrives.
        _share = MathF.Min(1, _share + GameTime.StepLength / _flyTime);
        Place();
        if (_share < 1) return;
        // Cleared before the call, because OnEndMoving may start the next flight, as
        // JeepBouncingMine does.
        _isFlying = false;
        OnEndMoving();
    }

    /// <summary>
    /// A flight cut off this way never reaches OnEndMoving.
    /// </summary>
    protected override void OnDisabled() => _isFlying = false;

    void Place()
    {
        var here = Vectors.Bezier(_start, _control, _end, _share);
        // A point slightly further along gives the heading; if both fall together, the old
        // rotation stays.
        var way = Vectors.Bezier(_start, _control, _end, _share + 0.01f) - here;
        Transform.Place(here, way.HasDirection() ? Rotations.Look(way, -Vector3.UnitZ) : Transform.Rotation);
    }
}
