/*
 * Keeps an angle around the squad and moves it on whenever the interval runs out, handing the
 * agent a new destination each time. Between steps the destination stays fixed even if the squad
 * moves.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Circles the squad near attack range: the place it runs to goes round the squad in steps.</summary>
public sealed class AgentStableMoveAroundStrategy : ABaseAgentMoveStrategy
{
    [Setting] bool _clockwise;
    [Setting("Seconds between two steps.")] float _calculateInterval = 0.5f;
    [Setting("Degrees of a step.")] float _deltaAnglePerInterval = 15;
    [Setting("Least radius, as a share of the attack range.")] float _minRange = 0.5f;
    [Setting("Greatest radius, as a share of the attack range.")] float _maxRange = 1;
    [Inject] readonly PlayerTransform _playerTrans;

    float _coolDownNextPositionTime, _positionAngle;

    public override void OnExecute()
    {
        base.OnExecute();
        // Starts from the unit's own bearing, so the run begins near where it stands.
        _positionAngle = Vectors.SignedAngle(Vector2.UnitX, (Here - _playerTrans.GetPosition).Flat());
        SetNextPosition();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _coolDownNextPositionTime -= deltaTime;
        if (_coolDownNextPositionTime <= 0) SetNextPosition();
        return Follow();
    }

    void SetNextPosition()
    {
        _coolDownNextPositionTime = _calculateInterval;
        // Positive angles run against the clock. By default 15 degrees every 0.5 seconds make a
        // round in about 12 seconds.
        _positionAngle += _clockwise ? -_deltaAnglePerInterval : _deltaAnglePerInterval;
        // Drawn anew at each step, so the radius varies: an attack range of 10 gives 5 to 10 by
        // default.
        float radius = _base.GetEnemyRecord().AttackRange * World.Random.Range(_minRange, _maxRange);
        _agent.Destination = _playerTrans.GetPosition + (Angles.DirectionFromRight(_positionAngle) * radius).At(0);
    }
}
