namespace Drellix.Game.Battle.Units;

/// <summary>
/// What all brains share: how they see their target, hesitate, are on their guard, and show it. A target out of sight counts as
/// endlessly far. Ranges reach to the target's edge.
/// </summary>
public abstract class ABrainAction : AConditionalAction
{
    [Setting] protected BaseEnemy _baseEnemy;
    [Setting("Shown while it hesitates.")] SceneObject? _confuseEffect;
    [Setting("Shown while it is hostile.")] SceneObject? _aggroEffect;
    [Setting("Shown while it is on its guard.")] SceneObject? _highAlertEffect;
    [Setting("On its guard from the start.")] bool _startWithHighAlert;
    [Setting("Nothing blocks its sight.")] bool _ignoreObstacle;
    [Setting("Nothing blocks its sight once it is on its guard.")] bool _ignoreObstacleOnHighAlert;
    [Setting("Layers that block its sight, as a mask.")] int _visionBlockLayer = LevelServices.RAYCAST_BLOCK_SIGHT_ENEMY;
    [Inject] protected readonly EnemyState _enemyState;
    [Inject] protected readonly IEnemyTarget _enemyTarget;
    [Inject] protected readonly IModeTargetProcessor _modeTargetProcessor;

    protected readonly EnemyAggroSignal _aggroSignal = new();
    protected EnemyRecord? _record;
    protected float _detectionRange, _attackRange, _aggroRange, _hardAggroRange;

    /// <summary>To the target as it is seen, and as it is.</summary>
    protected float _playerDistance, _realPlayerDistance;

    /// <summary>Once on its guard, it stays so.</summary>
    protected bool _isHighAlert;

    float _confuseTimeElapsed, _aggroIntervalElapsed;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _record = _baseEnemy.GetEnemyRecord();
        _aggroSignal.enemy = _baseEnemy;
        UpdateRanges();
        signalBus.Subscribe<EnemyAggroSignal>(OnListen);
        signalBus.Subscribe<EnemyForceAggroSignal>(OnForceAggro);
        signalBus.Subscribe<EnemyHealthChangeSignal>(OnEnemyHeathChange);
    }

    /// <summary>The senses of one physics step, for those who move the unit themselves.</summary>
    public void LookForPlayer()
    {
        CheckPlayerDistance();
        CheckConfuseState();
        CheckAggroState();
    }

    public void CheckPlayerDistance()
    {
        var target = _enemyTarget.GetCurrentTargetPosition();
        _realPlayerDistance = DistanceTo(target);
        _playerDistance = CanSee(target, _realPlayerDistance) ? _realPlayerDistance : float.PositiveInfinity;
    }

    /// <summary>It hesitates while it sees the target near, and calms down while it does not.</summary>
    public void CheckConfuseState()
    {
        if (!_isHighAlert && !_enemyState.IsAggro)
        {
            if (_playerDistance < _aggroRange) _confuseTimeElapsed += GameTime.StepLength;
            else if (_confuseTimeElapsed > 0) _confuseTimeElapsed -= GameTime.StepLength;
            if (_confuseTimeElapsed > _record!.DetectPlayerTime) _isHighAlert = true;
            if (_confuseTimeElapsed > 0)
            {
                Switch(_confuseEffect, true);
                return;
            }
        }
        Switch(_confuseEffect, false);
    }

    public abstract void CheckAggroState();

    /// <summary>Hostile from the start, for units that come in groups.</summary>
    public void SetupForGroup()
    {
        _isHighAlert = true;
        _enemyState.IsAggro = true;
        _enemyState.TargetedPlayer = true;
    }

    /// <summary>On its guard from the start.</summary>
    public void SetupVisualAlert()
    {
        _isHighAlert = true;
        Switch(_highAlertEffect, true);
    }

    protected abstract float DistanceTo(Vector3 place);

    /// <summary>Another unit has turned hostile.</summary>
    protected abstract void OnListen(EnemyAggroSignal signal);

    protected abstract void OnEnemyHeathChange(EnemyHealthChangeSignal signal);

    protected virtual void OnForceAggro()
    {
        CheckPlayerDistance();
        bool isNear = _realPlayerDistance < _detectionRange;
        Switch(isNear ? _aggroEffect : _highAlertEffect, true);
    }

    protected void CheckHighAlertState() => Switch(_highAlertEffect, _isHighAlert && !_enemyState.IsAggro);

    protected void ShowAggro() => Switch(_aggroEffect, _enemyState.IsAggro);

    protected void StopConfusion() => Switch(_confuseEffect, false);

    protected void StopEffects()
    {
        Switch(_confuseEffect, false);
        Switch(_aggroEffect, false);
        Switch(_highAlertEffect, false);
    }

    protected void UpdateRanges()
    {
        float edge = _enemyTarget.TargetHalfSize;
        _detectionRange = _record!.DetectRange + edge;
        _attackRange = _record.AttackRange + edge;
        _aggroRange = _record.AggroRange + edge;
        _hardAggroRange = _record.HardAggroRange + edge;
    }

    protected bool IsBlocked(Vector3 place, float distance)
    {
        var here = Transform.Position.Flat();
        return World.Physics.Ray(here, place.Flat() - here, distance, _visionBlockLayer, out _);
    }

    protected override void OnEnabled()
    {
        StopEffects();
        if (_startWithHighAlert) SetupVisualAlert();
    }

    protected override void OnDisabled() => _enemyState.TargetedPlayer = false;

    /// <summary>A hostile unit repeats its call, whether its script runs or not.</summary>
    protected override void OnStep()
    {
        if (_enemyState.IsAggro) CallAgain();
        base.OnStep();
    }

    static void Switch(SceneObject? effect, bool isOn)
    {
        if (effect is not null && effect.IsSwitchedOn != isOn) effect.SetActive(isOn);
    }

    bool CanSee(Vector3 target, float distance) => _ignoreObstacle || (_ignoreObstacleOnHighAlert && _isHighAlert) || !IsBlocked(target, distance);

    void CallAgain()
    {
        _aggroIntervalElapsed += GameTime.StepLength;
        if (_aggroIntervalElapsed <= GameServices.FireAggroInterval) return;
        _aggroIntervalElapsed = 0;
        _signal?.Fire(_aggroSignal);
    }
}

/// <summary>A unit has turned hostile and calls those near it.</summary>
public sealed class EnemyAggroSignal
{
    public BaseEnemy enemy = null!;
}

/// <summary>The same, for those who lead patrols and groups.</summary>
public sealed class PatrolEnemyActiveAggroSignal
{
    public BaseEnemy self = null!;
}
