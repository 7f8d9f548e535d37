/*
 * Moves a body in a straight line to a target after an optional wait. OnExecute starts the wait
 * and lays the lane, ComputeNextMovement then gives the way for each step, and Clear hides the
 * lane and reports the arrival. The goal is read afresh in each step, while the lane keeps the
 * place it had at the start.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Runs straight to a mark. First its lane is shown on the ground, and whoever stands there has time to leave.</summary>
public sealed class TrackMoveStrategy : AStraightMoveStrategy
{
    [Setting("Where it goes.", Required = true)] Transform _target;
    [Setting("World units a second.")] float _speed = 20;
    [Setting("Seconds of the warning; 0 to leave at once.")] float _warning = 1.3f;
    [Setting("World units by which the lane on the ground leads on.")] float _further;
    [Setting] GroundLane _lane;
    [Setting("What happens with the warning.")] Calls _onWarn = new();
    [Setting("What happens as it runs off.")] Calls _onRun = new();
    [Setting("What happens as it arrives.")] Calls _onArrive = new();

    float _wait;
    bool _isRunning;

    /// <summary>
    /// The wait counts as moving, so a train that stands through its warning is not taken for one
    /// that has arrived.
    /// </summary>
    public override bool IsMoving => _wait > 0 || Vector2.Distance(Here, Goal) > 0.01f;

    Vector2 Goal => _target.Position.Flat();

    public override void OnExecute()
    {
        _wait = _warning;
        _isRunning = false;
        _direction = Goal - Here;
        if (_warning <= 0) return;
        _lane.Lay(Here, Goal + _direction.Normal() * _further);
        _onWarn.Run();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _wait -= deltaTime;
        if (_wait > 0) return Stand();
        if (!_isRunning)
        {
            _isRunning = true;
            _onRun.Run();
        }
        // The result is a way, not a place, hence the subtraction of Here.
        return Go(Vectors.Toward(Here, Goal, _speed * deltaTime) - Here);
    }

    public override void Clear()
    {
        base.Clear();
        _lane.Hide();
        _wait = 0;
        _onArrive.Run();
    }
}
