/*
 * Steers by a heading of its own, _facing, which turns towards the destination at a limited rate
 * and sets both the walking direction and the rotation. OnExecute takes it from the body and picks
 * a destination. Arriving or meeting a wall picks another.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Turns to a place of its area first and then walks the way it faces, in arcs, like something heavy. It stops before walls.</summary>
public class RandomSelfRotateAndMoveStrategy : AStraightMoveStrategy
{
    const int Tries = 50;
    const float Near = 0.3f;

    [Setting] ACustomMoveArea _area;
    [Setting("World units of a way, at least.")] float _minMoveRange = 2;
    [Setting("Factor on the speed of the unit's table.")] float _speedMultiplier = 1;
    [Setting("Degrees a second.")] float _rotateSpeed = 150;
    [Setting("Degrees between its heading and its way up to which it walks.")] float _acceptableAngle = 60;
    [Setting("World units before its edge in which it notices a wall.")] float _raycastCheckWallRange = 1.5f;

    Vector2 _destination, _facing = -Vector2.UnitY;

    public override void OnExecute()
    {
        _facing = _base.RotateBody.Forward.Flat().Normal();
        SetDestination();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var way = _destination - Here;
        if (way.Length() < Near)
        {
            SetDestination();
            return Here;
        }
        float turn = Vectors.SignedAngle(_facing, way);
        // At 150 degrees a second and steps of 0.02 seconds, it turns at most 3 degrees a step.
        _facing = _facing.Turned(Math.Clamp(turn, -_rotateSpeed * deltaTime, _rotateSpeed * deltaTime));
        // Tests the angle from before this step's turn. At 90 degrees off, with 3 a step and a
        // limit of 60, it stands for 10 steps.
        if (MathF.Abs(turn) > _acceptableAngle) return Here;
        if (World.Physics.Ray(Here, _facing, _base.EnemySize + _raycastCheckWallRange, 1 << Layers.Obstacle, out _))
        {
            SetDestination();
            return Stand();
        }
        return Go(_facing * (TableSpeed * _speedMultiplier * deltaTime), AEnemyAnimator.MOVE_VALUE_WALK);
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_facing.At(0));

    void SetDestination()
    {
        // Starting at distance 0 makes the loop draw at least once, provided _minMoveRange is
        // above 0. After 50 tries the last place stays, even if it is too near.
        _destination = Here;
        for (int i = 0; i < Tries && Vector2.Distance(Here, _destination) < _minMoveRange; i++) _destination = _area.GetRandomPosition().Flat();
    }
}

public sealed class RdSelfRotateAndDodgeMoveStrategy : RandomSelfRotateAndMoveStrategy;
