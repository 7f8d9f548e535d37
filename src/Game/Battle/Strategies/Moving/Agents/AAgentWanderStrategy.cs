/*
 * Alternates between walking to a goal and resting there. Subclasses supply the goals through
 * ChooseGoal, and may replace the walk through Advance. Each step first asks IsThere; until that
 * holds the agent leads, afterwards the rest time runs down and a new goal is set.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Lets an agent go from place to place, with rests. A turret turns back to its rest meanwhile.</summary>
public abstract class AAgentWanderStrategy : ABaseAgentMoveStrategy
{
    /// <summary>
    /// Compared with a squared distance, so the unit has arrived within about 0.32 world units.
    /// </summary>
    const float NearSquared = 0.1f;

    /// <summary>Seconds without getting nearer after which a place counts as out of reach.</summary>
    const float Patience = 1;

    [Setting("Seconds.")] float _minRestTime = 1;
    [Setting("Seconds.")] float _maxRestTime = 3;
    [Setting("A turret that swings back to its rest on the way.")] Transform? _aimBody;
    [Setting("Degrees a second of the turret.")] float _rotateSpeed = 90;

    Quaternion _originRotation;
    float _countRestTime, _nearest, _waited;

    /// <summary>Where it goes or rests now.</summary>
    protected Vector3 Goal { get; private set; }

    public override void OnExecute()
    {
        base.OnExecute();
        SetNextDestination();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (_aimBody is not null) _aimBody.LocalRotation = Rotations.Toward(_aimBody.LocalRotation, _originRotation, _rotateSpeed * deltaTime);
        if (!IsThere(deltaTime)) return Advance(deltaTime);
        ActiveAgent(false);
        _countRestTime -= deltaTime;
        _animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        if (_countRestTime > 0) return Here.Flat();
        SetNextDestination();
        ActiveAgent(true);
        // The step that picks the new goal still returns the present place; walking resumes with
        // the next one.
        return Here.Flat();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (_aimBody is not null) _originRotation = _aimBody.LocalRotation;
    }

    protected abstract Vector3 ChooseGoal();

    protected virtual Vector2 Advance(float deltaTime) => Follow(AEnemyAnimator.MOVE_VALUE_WALK);

    bool IsThere(float deltaTime)
    {
        float distance = Vector2.DistanceSquared(Here.Flat(), Goal.Flat());
        if (distance < NearSquared || _waited >= Patience) return true;
        // Only a new least distance resets the wait, so a unit that jitters against an obstacle
        // still runs out of patience.
        _waited = distance < _nearest ? 0 : _waited + deltaTime;
        _nearest = MathF.Min(_nearest, distance);
        return false;
    }

    void SetNextDestination()
    {
        _waited = 0;
        // Any first distance is below infinity, so the old goal's record can't count against the
        // new one.
        _nearest = float.PositiveInfinity;
        _countRestTime = World.Random.Range(_minRestTime, _maxRestTime);
        Goal = ChooseGoal();
        SetAgentDestination(Goal);
    }
}
