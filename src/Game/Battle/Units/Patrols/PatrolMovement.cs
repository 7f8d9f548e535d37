/*
 * Steers one unit toward the place that PatrolGridSlot passes in, either with a PathAgent or in a
 * straight line. Setup must come first, then Run; from there each step looks for the player, walks
 * and updates the unit's main behaviour, until End or a disable clears _isRunning. It only fires
 * signals about the player or lost health; PatrolController decides whether they break the
 * formation.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Walks a unit to its place in a formation, while its script rests. It tells when it sees the player, and when it is hit.</summary>
public sealed class PatrolMovement : Component
{
    /// <summary>What hides the player from a patrol. It looks past constructs.</summary>
    const int SightBlocks = LevelServices.RAYCAST_BLOCK_SIGHT_LAYER | 1 << Layers.HighBlock;

    /// <summary>
    /// Compared with a squared distance, so the unit counts as arrived within about 0.32 world
    /// units.
    /// </summary>
    const float NearSquared = 0.1f;

    /// <summary>Who has fallen behind by so many world units walks faster by this factor.</summary>
    const float Behind = 0.6f, CatchUp = 1.35f;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 200;

    [Inject] readonly SignalBus _bus;
    [Inject] readonly IEnemyTarget _playerTrans;

    readonly EnemyDetectPlayerSignal _detectPlayerSignal = new();
    readonly PatrolEnemyActiveAggroSignal _activeAggroSignal = new();
    BaseEnemy _baseEnemy;
    PathAgent? _agent;
    Body? _rigidbody2D;
    Vector2 _currentDestination;
    float _speed, _aggroRange;
    bool _useAStar, _isRunning;

    public void Setup(float speed, bool useAStar)
    {
        _speed = speed;
        _useAStar = useAStar && _agent is not null;
        _currentDestination = Transform.Position.Flat();
        _aggroRange = _baseEnemy.GetEnemyRecord().AggroRange + GameServices.HalfPlayerSize;
        if (_agent is null) return;
        // The agent only plans the way; Walk reads its position and moves the unit itself.
        _agent.MovesObject = false;
        _agent.TurnsObject = false;
    }

    public void Run()
    {
        _isRunning = true;
        // The unit may have been placed elsewhere before this, so the agent starts from where it
        // stands now.
        if (_useAStar) _agent!.Teleport(Transform.Position);
    }

    public void SetDestination(Vector3 place)
    {
        _currentDestination = place.Flat();
        if (_useAStar) _agent!.Destination = place;
    }

    public void End()
    {
        if (!_isRunning) return;
        _isRunning = false;
        _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
    }

    protected override void OnCreated()
    {
        _baseEnemy = Get<BaseEnemy>()!;
        _agent = Get<PathAgent>();
        _rigidbody2D = Get<Body>();
        _detectPlayerSignal.self = _baseEnemy;
        _activeAggroSignal.self = _baseEnemy;
        _bus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    /// <summary>
    /// Run must therefore come after the unit is enabled, as in PatrolGridSlot.Run, which shows the
    /// object first.
    /// </summary>
    protected override void OnDisabled() => _isRunning = false;

    protected override void OnStep()
    {
        if (!_isRunning || _baseEnemy.IsDestroyed() || _baseEnemy.IsStunned) return;
        DetectPlayer();
        // A handler of the signal may break the patrol and call End, so the flag is read again
        // before each further part; otherwise the unit would still walk here after its script has
        // taken over.
        if (_isRunning) Walk();
        if (_isRunning) _baseEnemy.UpdateMainBehaviour();
    }

    void DetectPlayer()
    {
        var way = _playerTrans.GetCurrentTargetPosition() - Transform.Position;
        float distance = way.Length();
        if (distance > _aggroRange || World.Physics.Ray(Transform.Position.Flat(), way.Flat(), distance, SightBlocks, out _)) return;
        _bus.Fire(_detectPlayerSignal);
    }

    void Walk()
    {
        var here = Transform.Position.Flat();
        float distance = Vector2.Distance(here, _currentDestination);
        if (distance * distance < NearSquared)
        {
            _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
            return;
        }
        // With a _speed of 3, a unit that is 1 world unit behind walks at 4.05, and one that is
        // 0.5 behind at 3.
        float speed = distance > Behind ? _speed * CatchUp : _speed;
        if (_useAStar) _agent!.MaxSpeed = speed;
        var next = _useAStar ? _agent!.Position.Flat() : Vectors.Toward(here, _currentDestination, speed * GameTime.StepLength);
        _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_WALK);
        Heading.TurnTo(_baseEnemy.RotateBody, next.At(0), TurnSpeed);
        if (_rigidbody2D is not null) _rigidbody2D.MoveTo(next);
        else Transform.Position = next.At(Transform.Position.Z);
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (_isRunning && signal.currentHealth < signal.maxHealth) _bus.Fire(_activeAggroSignal);
    }
}
