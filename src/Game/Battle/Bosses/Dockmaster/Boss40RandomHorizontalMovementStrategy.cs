/*
 * Runs between two pivots and may turn on the way. Two clocks rule this: one spaces the chances to
 * turn, the other blocks them for a while after a turn. At the pivots it turns whatever the clocks
 * say.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Sweeps between two places, and may turn around on its way.</summary>
public sealed class Boss40RandomHorizontalMovementStrategy : ASideMoveStrategy
{
    [Setting("Seconds from one chance to turn around to the next.")] float _recalculateDirection = 0.5f;
    [Setting("Seconds after each turn in which it keeps its way.")] float _coolDownCalculateDirection = 1;
    [Setting("It always turns around there.", Required = true)] Transform _leftPivot, _rightPivot;

    float _sinceChance, _sinceTurn;
    bool _isToLeft;

    protected override float Goal => (_isToLeft ? _leftPivot : _rightPivot).Position.X;

    public override void OnExecute()
    {
        base.OnExecute();
        _isToLeft = true;
        _sinceChance = 0;
        // Starts as if the last turn were long past, so the first chance already counts.
        _sinceTurn = _coolDownCalculateDirection;
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _sinceChance += deltaTime;
        _sinceTurn += deltaTime;
        if (Here.X <= _leftPivot.Position.X) TurnTo(isToLeft: false);
        else if (Here.X >= _rightPivot.Position.X) TurnTo(isToLeft: true);
        else if (_sinceChance >= _recalculateDirection) TryToTurn();
        return base.ComputeNextMovement(deltaTime);
    }

    void TryToTurn()
    {
        // A chance is used up even if the cooldown forbids the turn. With the defaults, a turn
        // made at a chance rules out the next one, 0.5 seconds later.
        _sinceChance = 0;
        if (_sinceTurn >= _coolDownCalculateDirection && World.Random.Range(0, 2) == 1) TurnTo(!_isToLeft);
    }

    void TurnTo(bool isToLeft)
    {
        // Beyond a pivot this is called again in each update; without this check the cooldown
        // would start over each time.
        if (_isToLeft == isToLeft) return;
        _isToLeft = isToLeft;
        _sinceTurn = 0;
    }
}
