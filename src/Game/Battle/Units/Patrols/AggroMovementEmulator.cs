namespace Drellix.Game.Battle.Units;

/// <summary>
/// Senses and legs for a unit of a patrol or an ambush whose own script knows neither: it hesitates, runs after the player, and hands
/// over to the script as soon as the gun reaches. Who gets away far enough is left alone.
/// </summary>
public sealed class AggroMovementEmulator : Component
{
    /// <summary>World units beyond the range of its gun at which it notices the player, and at which it gives up a chase.</summary>
    const float NoticeBeyond = 5, ChaseBeyond = 10;

    /// <summary>World units from which it hears others.</summary>
    const float Hearing = 7;

    [Setting("It goes for the player as soon as a patrol has seen him.")] bool allowBreakPatronFormation;
    [Setting("Shown while it hesitates.")] SceneObject? _confuseEffect;
    [Setting("Shown while it is hostile.")] SceneObject? _detectedEffect;
    [Setting("Shown while it is on its guard.")] SceneObject? _highAlertEffect;
    [Setting("Seconds for which it hesitates.")] float _maxConfusedTime = 2;
    [Setting("Degrees a second.")] float _rotationSpeed = 360;
    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 1.5f;
    [Setting] BaseEnemy _baseEnemy;
    [Setting] Body _rigidbody2D;
    [Inject] readonly EnemyState _enemyState;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly EnemyAggroSignal _aggroSignal = new();
    PathAgent? _agent;
    AmbushMovement? _ambushMovement;
    MoveArea? _moveArea;

    /// <summary>Seconds for which it has hesitated; they fall again while it sees nobody.</summary>
    float _confuseTimeElapsed;

    /// <summary>It has chased the player before, and does not hesitate again.</summary>
    bool _highAlertActived;

    /// <summary>It runs after the player, and its script rests.</summary>
    bool _selfFollow;

    float AttackRange => _baseEnemy.GetEnemyRecord().AttackRange;

    float PlayerDistance => Vector3.Distance(Transform.Position, _playerTransform.GetPosition);

    bool IsWaiting => _enemyState.IsAmbush && _ambushMovement is { FinishAmbush: false };

    /// <summary>Somebody else leads it.</summary>
    bool IsHeld => _enemyState.IsPatrol || IsWaiting;

    protected override void OnCreated()
    {
        _agent = Get<PathAgent>();
        // It only thinks: else it would drag the unit on when the chase is over.
        _agent?.MovesObject = false;
        _agent?.TurnsObject = false;
        _ambushMovement = Get<AmbushMovement>();
        _moveArea = Object.GetBelow<MoveArea>();
        _aggroSignal.enemy = _baseEnemy;
        ListenWhileOn<EnemyDetectPlayerSignal>(OnPatrolDetects);
        ListenWhileOn<EnemyAggroSignal>(OnAggro);
        ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);
    }

    protected override void OnEnabled() => ShowMarks(_highAlertActived ? _highAlertEffect : null);

    /// <summary>One that only falls asleep stays on its guard.</summary>
    protected override void OnDisabled()
    {
        _enemyState.IsAggro = false;
        _selfFollow = false;
        _highAlertActived &= !_baseEnemy.IsDestroyed();
        _confuseTimeElapsed = 0;
    }

    protected override void OnStep()
    {
        if (_baseEnemy.IsDestroyed()) return;
        if (_baseEnemy.IsStunned)
        {
            // The end of a stun wakes the script too, so the chase begins anew.
            if (_selfFollow) GiveUp();
            return;
        }
        if (_enemyState.IsAggro && PlayerDistance >= AttackRange + (_selfFollow ? ChaseBeyond : NoticeBeyond)) GiveUp();
        if (_selfFollow)
        {
            Chase();
            return;
        }
        if (IsHeld) return;
        if (_enemyState.IsFree) Watch();
        else _confuseEffect?.Hide();
    }

    void Watch()
    {
        if (SeesPlayer()) Notice();
        else if (_confuseTimeElapsed > 0) Forget();
    }

    void Forget()
    {
        _confuseTimeElapsed -= GameTime.StepLength;
        if (_confuseTimeElapsed <= 0) _confuseEffect?.Hide();
    }

    bool SeesPlayer()
    {
        float distance = PlayerDistance;
        var here = Transform.Position.Flat();
        if (distance > AttackRange + NoticeBeyond) return false;
        return !World.Physics.Ray(here, _playerTransform.GetPosition.Flat() - here, distance, LevelServices.RAYCAST_BLOCK_SIGHT_ENEMY, out _);
    }

    void Notice()
    {
        if (_highAlertActived)
        {
            StartChase();
            return;
        }
        ShowMarks(_confuseEffect);
        _confuseTimeElapsed += GameTime.StepLength;
        if (PlayerDistance <= AttackRange)
        {
            _signalBus.Fire(_aggroSignal);
            HandOver();
        }
        else if (_confuseTimeElapsed >= _maxConfusedTime) StartChase();
    }

    void StartChase()
    {
        if (_baseEnemy.IsDestroyed() || _baseEnemy.IsStunned || _selfFollow) return;
        _selfFollow = true;
        _highAlertActived = true;
        _enemyState.IsAggro = true;
        ShowMarks(_detectedEffect);
        _baseEnemy.Pause();
        _baseEnemy.Animator?.Active(true);
        if (_agent is not null)
        {
            _agent.MaxSpeed = _baseEnemy.GetEnemyRecord().MovementSpeed * _speedMultiply;
            _agent.Teleport(Transform.Position);
        }
        _signalBus.Fire(_aggroSignal);
    }

    void Chase()
    {
        var player = _playerTransform.GetPosition;
        var here = Transform.Position;
        float most = _baseEnemy.GetEnemyRecord().MovementSpeed * _speedMultiply * GameTime.StepLength;
        _agent?.Destination = player;
        var next = _agent?.Position ?? Vectors.Toward(here, player, most);
        _baseEnemy.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_RUN);
        Heading.TurnTo(_baseEnemy.RotateBody, next, _rotationSpeed);
        _rigidbody2D.MoveTo(next.Flat());
        if (PlayerDistance < AttackRange) HandOver();
    }

    /// <summary>From here on the script fights, around this place.</summary>
    void HandOver()
    {
        _selfFollow = false;
        ShowMarks(_detectedEffect);
        _moveArea?.CalculateMoveArea();
        _baseEnemy.Resume();
        _baseEnemy.ForceAggro();
    }

    void GiveUp()
    {
        _enemyState.IsAggro = false;
        _selfFollow = false;
        _baseEnemy.Resume();
        ShowMarks(_highAlertEffect);
    }

    void OnPatrolDetects()
    {
        if (allowBreakPatronFormation && !_enemyState.IsAggro && !_baseEnemy.IsDestroyed()) Notice();
    }

    void OnAggro(EnemyAggroSignal signal)
    {
        if (!_enemyState.IsFree || IsHeld || Vector3.Distance(signal.enemy.Transform.Position, Transform.Position) > Hearing) return;
        if (PlayerDistance <= AttackRange + ChaseBeyond) StartChase();
    }

    /// <summary>Whoever waits in ambush and is hit waits no longer. The dead chase nobody.</summary>
    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0)
        {
            _selfFollow = false;
            ShowMarks(null);
        }
        else if (IsWaiting && signal.currentHealth < signal.maxHealth)
        {
            _ambushMovement!.End();
            _baseEnemy.SetPatrolEnable(false, forceAggro: false);
            StartChase();
        }
    }

    /// <param name="mark">The one that is seen; none without.</param>
    void ShowMarks(SceneObject? mark)
    {
        _confuseEffect?.SetActive(mark == _confuseEffect);
        _detectedEffect?.SetActive(mark == _detectedEffect);
        _highAlertEffect?.SetActive(mark == _highAlertEffect);
    }
}
