/*
 * Walks the points of a path in order and starts over after the last. Init puts the unit on its
 * first point, so it begins with a rest of _restTime; later rests are drawn at random. The path
 * needs at least one point.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Walks a round, with a rest of a few seconds at each point.</summary>
public sealed class PatronMovementStrategy : AStraightMoveStrategy
{
    const float NearSquared = 0.1f;

    /// <summary>Seconds of a rest, below the second one.</summary>
    const int ShortestRest = 3, LongerRest = 6;

    [Setting] PatronPath _patron;
    [Setting("World units a second.")] float speed = 0.5f;
    [Setting("Seconds of its first rest.")] float _restTime = 3;
    [Setting("The point at which it begins, counted from 0.")] int _currentDestination;

    float _countRestTime;

    Vector2 Goal => _patron.PatronPoints[_currentDestination].Flat();

    public override void Init()
    {
        _base.Transform.Position = _patron.PatronPoints[_currentDestination];
        _countRestTime = _restTime;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (Vector2.DistanceSquared(Here, Goal) < NearSquared)
        {
            // Counts only while the unit is near its point; if pushed off, it walks back and rests
            // for what is left.
            _countRestTime -= deltaTime;
            if (_countRestTime > 0) return Stand();
            _countRestTime = World.Random.Range(ShortestRest, LongerRest);
            // With 4 points, 3 is followed by 0. Goal reads the new index, so the unit sets off in
            // this same step.
            _currentDestination = (_currentDestination + 1) % _patron.PatronPoints.Length;
        }
        return Go(Vectors.Toward(Here, Goal, speed * deltaTime) - Here, AEnemyAnimator.MOVE_VALUE_WALK);
    }
}
