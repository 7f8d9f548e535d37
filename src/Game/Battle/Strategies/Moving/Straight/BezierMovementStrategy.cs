/*
 * Flies one curve per run to a random place of the area. OnExecute lays out the control points and
 * the flight time, and ComputeNextMovement advances _share from 0 to 1 and follows the curve.
 * Reaching 1 makes IsMoving false and runs the end event.
 */
namespace Drellix.Game.Battle.Strategies;

public enum BezierType { Linear = 0, Quadratic = 1, Cubic = 2 }

/// <summary>Flies from place to place of an area, in curves that chance bends. Each run is one of them.</summary>
public sealed class BezierMovementStrategy : AStraightMoveStrategy
{
    [Setting] BezierType _type = BezierType.Quadratic;
    [Setting] ACustomMoveArea _area;
    [Setting("World units a second, as the crow flies.")] float _speed = 5;
    [Setting("By how much a way bends at least, in world units.")] float _minCtrlLength = 0.5f;
    [Setting("By how much it bends at most.")] float _maxCtrlLength = 2;
    [Setting("At the beginning of each way.")] Calls _startEvent = new();
    [Setting("At its end.")] Calls _endEvent = new();

    readonly Vector3[] _points = new Vector3[4];
    float _share, _time;

    public override bool IsMoving => _share < 1;

    public override void OnExecute()
    {
        var from = Here.At(0);
        var to = _area.GetRandomPosition().WithZ(0);
        float length = Vector3.Distance(from, to);
        var way = (to - from).Normal();
        // At speed 5, a way of 10 units takes 2 seconds. A way of no length gets 1 second, which
        // keeps the division by _time valid.
        _time = length > 0 ? length / _speed : 1;
        _share = 0;
        _points[0] = from;
        // A cubic curve has one control point a unit from each end, each bent to its own random
        // side; a quadratic one has a single point in the middle.
        _points[1] = _type == BezierType.Cubic ? Bend(from + way, way, length) : Bend((from + to) / 2, way, length);
        _points[2] = _type == BezierType.Cubic ? Bend(to - way, way, length) : to;
        _points[3] = to;
        _startEvent.Run();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        bool wasMoving = IsMoving;
        _share = MathF.Min(1, _share + deltaTime / _time);
        // wasMoving limits the event to the step in which _share reaches 1.
        if (wasMoving && !IsMoving) _endEvent.Run();
        return Go(At(_share).Flat() - Here, AEnemyAnimator.MOVE_VALUE_WALK);
    }

    Vector3 At(float share) => _type switch
    {
        BezierType.Linear => Vector3.Lerp(_points[0], _points[3], share),
        BezierType.Quadratic => Vectors.Bezier(_points[0], _points[1], _points[2], share),
        _ => Vectors.Bezier(_points[0], _points[1], _points[2], _points[3], share),
    };

    /// <summary>Short and long ways bend less.</summary>
    Vector3 Bend(Vector3 place, Vector3 way, float length)
    {
        // The factor peaks at 1 when the length equals _maxCtrlLength. With 2, a way of 1 gives
        // 0.5 and a way of 8 gives 0.25, so a bend can fall below _minCtrlLength.
        float bend = World.Random.Range(_minCtrlLength, _maxCtrlLength) * MathF.Min(length / _maxCtrlLength, _maxCtrlLength / MathF.Max(length, 0.01f));
        var left = new Vector3(-way.Y, way.X, 0);
        return place + left * (World.Random.Range(0, 2) == 0 ? bend : -bend);
    }
}
