/*
 * Runs a unit's senses and its fight once per physics step. Each Step measures the distance to the
 * target, lets suspicion grow or fade, switches hostility on or off, and then either fights or
 * checks whether the action may end. The fight starts CoShoot, a routine that spans many steps and
 * guards itself with _isShooting, while the aim behaviour goes on being updated. EnemyState
 * carries the hostile flag to other parts such as the conditions. Calls from other units and
 * changes of health reach StartAggro through signals, outside Step.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>
/// The brain of most units: it notices the player, hesitates, turns hostile, calls others, aims and fires, and gives up. It
/// stands on a child of the unit.
/// </summary>
[Coming, Partner]
public class MainBehaviourAction : AConditionalAction
{
    [Setting] protected BaseEnemy _baseEnemy;
    [Setting] protected AEnemyAnimator _animator;
    [Setting("What the body does in a fight.")] protected AAimBehaviour _aimBehaviour;
    [Setting("What the gun does.")] protected AAimStrategy _aimStrategy;
    [Setting("What leaves the muzzle.")] protected AEnemyShootStrategy _shoot;
    [Setting("The part that aims.", Required = true)] Transform _gunRotateRig;
    [Setting("The muzzle.", Required = true)] Transform _barrel;
    [Setting("Seconds of aiming after each shot.")] float _waitForShootAnim = 0.2f;
    [Inject] protected readonly EnemyState _enemyState;
    [Inject] protected readonly IEnemyTarget _enemyTarget;
    [Inject] readonly IModeTargetProcessor _modeTargetProcessor;

    readonly EnemyAggroSignal _aggroSignal = new();
    protected EnemyRecord _record;
    /// <summary>
    /// The two timers count seconds. The distance is measured anew each step and is infinite while
    /// the target is hidden.
    /// </summary>
    float _playerDistance, _confuseTimeElapsed, _attackCDElapsed;
    bool _isHighAlert, _isShooting;

    /// <summary>Ranges count to the target's edge.</summary>
    float Edge => _enemyTarget.TargetHalfSize;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _record = _baseEnemy.GetEnemyRecord();
        _aggroSignal.enemy = _baseEnemy;
        // Ranges are measured to the target's centre, so its half size is added: an attack range
        // of 8 and a half size of 0.5 reach 8.5.
        _aimBehaviour.Init(_record.AttackRange + Edge);
        _aimStrategy.Init(_record.AimTime, _record.AlertAttackTime, _gunRotateRig);
        _shoot.Init(_barrel, _enemyTarget.GetCurrentTargetTransform());
        _modeTargetProcessor.Init(_record.DetectRange + Edge, OnTargetChanged);
        signalBus.Subscribe<EnemyAggroSignal>(OnOtherAggro);
        signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
    }

    public override void Execute()
    {
        base.Execute();
        _aimBehaviour.OnExecute();
    }

    public override void End()
    {
        // Has to come before the base call, because LayDown still asks whether the action is
        // running.
        LayDown();
        base.End();
    }

    public override void Dispose()
    {
        LayDown();
        base.Dispose();
    }

    /// <summary>The senses of one physics step, for those who move the unit themselves.</summary>
    public void LookForPlayer()
    {
        // Distance first, as the other two read it. Suspicion comes before hostility, so an alert
        // reached in this step already widens the range used below.
        CheckPlayerDistance();
        CheckConfuseState();
        CheckAggroState();
    }

    /// <summary>Hostile from the start, for units that come in groups.</summary>
    public void SetupForGroup()
    {
        // Sets the flags alone: no signal goes out and the aim behaviour is not told. StartAggro
        // adds both.
        _isHighAlert = true;
        _enemyState.IsAggro = true;
        _enemyState.TargetedPlayer = true;
    }

    /// <summary>
    /// Skips the time of suspicion but leaves the unit peaceful until the target is within
    /// AggroRange.
    /// </summary>
    public void SetupVisualAlert() => _isHighAlert = true;

    protected override void Step()
    {
        LookForPlayer();
        _attackCDElapsed += GameTime.StepLength;
        if (_enemyState.IsAggro) Fight();
        else if (!_isShooting && _playerDistance > _record.DetectRange + Edge && IsStopped) End();
    }

    void Fight()
    {
        bool isInRange = _playerDistance < _record.AttackRange + Edge;
        // FireRate is in shots per second, so 0.5 asks for 2 seconds between shots. The cooldown
        // runs on during the routine, and _isShooting keeps a second one from starting.
        if (!_isShooting && isInRange && _attackCDElapsed >= 1 / _record.FireRate) StartRoutine(CoShoot());
        _aimBehaviour.AimUpdate(GameTime.StepLength, _isShooting, isInRange);
        _modeTargetProcessor.UpdateProcess(_playerDistance);
    }

    /// <summary>Out of sight is endlessly far.</summary>
    void CheckPlayerDistance()
    {
        var here = Transform.Position.Flat();
        var way = _enemyTarget.GetCurrentTargetPosition().Flat() - here;
        float distance = way.Length();
        // Infinity makes the nearness tests fail and the tests for being too far hold, so hiding
        // needs no case of its own elsewhere.
        bool isHidden = World.Physics.Ray(here, way, distance, LevelServices.RAYCAST_BLOCK_SIGHT_ENEMY, out _);
        _playerDistance = isHidden ? float.PositiveInfinity : distance;
    }

    void CheckConfuseState()
    {
        if (_isHighAlert || _enemyState.IsAggro) return;
        // Suspicion drains as fast as it fills, and not below zero. With a DetectPlayerTime of 1,
        // after 0.8 seconds near and 0.3 away, 0.5 is left, and it takes a little more than 0.5
        // seconds near to raise the alert.
        float change = _playerDistance < _record.AggroRange + Edge ? GameTime.StepLength : -GameTime.StepLength;
        _confuseTimeElapsed = MathF.Max(0, _confuseTimeElapsed + change);
        // Nothing in this class lowers the alert again, so a unit that has calmed down turns
        // hostile at AggroRange from then on.
        if (_confuseTimeElapsed > _record.DetectPlayerTime) _isHighAlert = true;
    }

    void CheckAggroState()
    {
        // Before the alert HardAggroRange counts, which turns the unit hostile without any time of
        // suspicion.
        float range = _isHighAlert ? _record.AggroRange : _record.HardAggroRange;
        if (!_enemyState.IsAggro && _playerDistance < range + Edge) StartAggro();
        // Hostility outlasts AggroRange and ends only beyond DetectRange. A shot under way or a
        // patrol keeps it up.
        if (!_enemyState.IsAggro || _isShooting || _enemyState.IsPatrol || _playerDistance <= _record.DetectRange + Edge) return;
        _enemyState.IsAggro = false;
        _aimBehaviour.OnStopAggro();
    }

    void StartAggro()
    {
        // The hostile flag is set before the signal is fired, so CanBeCalled already refuses a
        // call that comes back, and calls between units die out.
        SetupForGroup();
        _aimBehaviour.OnStartAggro();
        // Fills the cooldown, so the first shot need not wait for it.
        _attackCDElapsed = 1 / _record.FireRate;
        _signal.Fire(_aggroSignal);
    }

    /// <summary>
    /// One shot from first aim to rest. The attack cooldown starts again when the shot leaves, so
    /// the aiming afterwards is part of it: of 0.5 seconds, a wait of 0.2 leaves 0.3.
    /// </summary>
    protected virtual IEnumerator<Wait> CoShoot()
    {
        _isShooting = true;
        _animator.SetAiming(true);
        _aimBehaviour.OnStartAim();
        yield return Wait.For(StartRoutine(_aimStrategy.DoAiming()));
        _animator.TriggerShoot();
        _animator.SetShooting(true);
        // Keeps the gun on its target until the animation reaches the moment of the shot. An
        // animator whose TriggeredShot never turns true would hold the routine here.
        while (!_animator.TriggeredShot)
        {
            _aimStrategy.AimManual();
            yield return Wait.Step;
        }
        // Handed over just before the shot, so it goes where the gun aimed last.
        _shoot.SetTarget(_aimStrategy.CurrentTarget);
        _shoot.Shoot();
        _attackCDElapsed = 0;
        for (float left = _waitForShootAnim; left > 0; left -= GameTime.StepLength)
        {
            _aimStrategy.AimManual();
            yield return Wait.Step;
        }
        _animator.SetShooting(false);
        _aimBehaviour.OnFinishedShot();
        _aimStrategy.ResetAim();
        _animator.SetAiming(false);
        // Cleared last, so Fight can't start another shot before the aim and the animator are back
        // at rest.
        _isShooting = false;
    }

    /// <summary>
    /// Undoes a shot that was cut short. The aim behaviour is told only while the action still
    /// runs.
    /// </summary>
    void LayDown()
    {
        if (_isShooting) _aimStrategy.ResetAim();
        _isShooting = false;
        if (IsRunning) _aimBehaviour.OnDispose();
    }

    void OnTargetChanged()
    {
        _shoot.ChangeTarget(_enemyTarget.GetCurrentTargetTransform());
        // The new target may have another half size, so the attack range is worked out again.
        _aimBehaviour.UpdateAttackRange(_record.AttackRange + Edge);
    }

    void OnOtherAggro(EnemyAggroSignal signal)
    {
        if (!CanBeCalled || signal.enemy == _baseEnemy) return;
        float distance = Vector3.Distance(signal.enemy.Transform.Position, Transform.Position);
        // The caller's range decides how far its call carries, not that of the listener.
        if (distance < signal.enemy.GetEnemyRecord().AggroSpreadRange) StartAggro();
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // The hit that kills must not rouse the unit.
        if (CanBeCalled && signal.currentHealth > 0) StartAggro();
    }

    /// <summary>
    /// A unit that lies in ambush or is still spawning can't be roused by a call or a hit, though
    /// its own senses in Step don't ask this.
    /// </summary>
    bool CanBeCalled => IsRunning && !_baseEnemy.IsDestroyed() && !_enemyState.IsAggro && !_enemyState.IsAmbush && !_enemyState.IsSpawning;
}

/// <summary>A unit has turned hostile and calls those near it.</summary>
public sealed class EnemyAggroSignal
{
    public BaseEnemy enemy = null!;
}

public sealed class PatrolEnemyActiveAggroSignal
{
    public BaseEnemy self = null!;
}
