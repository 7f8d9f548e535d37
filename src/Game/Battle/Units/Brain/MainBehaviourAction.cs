/*
 * Runs a unit's fight: each Step senses the target, updates hostility and, while IsAggro holds,
 * moves the aim and starts shots. A shot is the routine CoShoot, spread over many steps;
 * _isShooting marks it, and until FinishShot or BreakOffShot clears that flag no second shot
 * starts and CheckAggroState does not drop the fight. Calls and hits arrive as signals beside the
 * steps and change the same EnemyState. While the script is not running, OnStep turns the gun back
 * to its rest and keeps the target processor supplied with distances.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>
/// The brain of most units: it notices the player, hesitates, turns hostile, calls others, aims and fires, and gives up. It
/// stands on a child of the unit.
/// </summary>
[Partner]
public class MainBehaviourAction : ABrainAction, IChecked
{
    [Setting] protected AEnemyAnimator _animator;
    [Setting("What the body does in a fight.")] protected AAimBehaviour _aimBehaviour;
    [Setting("What the gun does.")] protected AAimStrategy _aimStrategy;
    [Setting("What leaves the muzzle.")] protected AEnemyShootStrategy _shoot;
    [Setting("The part that aims.")] protected Transform _gunRotateRig;
    [Setting("The muzzle.")] Transform _barrel;
    [Setting("It aims all through a fight, not only for its shots.")] bool _aimOnAggro;
    [Setting("Degrees a second by which the gun turns back to its rest; 0 where it is the whole body.")] float _rotateBackSpeed = 180;
    [Setting("Seconds of aiming after each shot.")] protected float _waitForShootAnim = 0.2f;
    [Setting("Seconds for which it is deaf after it has heard a call.")] float _cooldownListenSignal = 0.5f;

    readonly PatrolEnemyActiveAggroSignal _patrolAggroSignal = new();
    protected bool _isShooting;
    protected float _attackCDElapsed;
    Quaternion _originGunRigRotation;
    float _listenAggroTimer;
    bool _allowListenSignal = true, _spawned;

    // Kept, so that no shot leaves garbage.
    Routine? _sequence;
    IEnumerable<Wait>? _aiming, _single, _ending;

    public virtual IEnumerable<string> Check()
    {
        if (_shoot.FindMiss(_gunRotateRig, _barrel) is { } miss) yield return miss;
    }

    public override void Init(long id, SignalBus signalBus)
    {
        // Has to come first: it loads the record and the ranges that the lines below hand on.
        base.Init(id, signalBus);
        _patrolAggroSignal.self = _baseEnemy;
        _aimBehaviour.Init(_attackRange);
        _aimStrategy.Init(_record!.AimTime, _record.AlertAttackTime, _gunRotateRig);
        _shoot.Init(_barrel, _enemyTarget.GetCurrentTargetTransform());
        // Whatever rotation the rig has at this moment counts as its rest; Rest and ResetRig
        // return to it.
        _originGunRigRotation = _gunRotateRig.LocalRotation;
        _modeTargetProcessor.Init(_detectionRange, OnTargetChanged);
    }

    public override void Execute()
    {
        base.Execute();
        _spawned = true;
        if (_enemyState.IsAggro) _isHighAlert = true;
        _aimBehaviour.OnExecute();
        Step();
    }

    public override void CheckAggroState()
    {
        // With a hard range of 5 and an aggro range of 10, a target seen at 8 leaves a calm unit
        // alone but rouses one on its guard. The maximum keeps a guarded unit from noticing less
        // than a calm one where the hard range is the larger.
        if (!_enemyState.IsAggro && _playerDistance < (_isHighAlert ? MathF.Max(_aggroRange, _hardAggroRange) : _hardAggroRange)) StartAggro();
        // An unseen target is endlessly far, so lost sight ends the fight as well, but not during
        // a shot or on patrol.
        if (_enemyState.IsAggro && !_isShooting && _playerDistance > _detectionRange && !_enemyState.IsPatrol)
        {
            _enemyState.IsAggro = false;
            _aimBehaviour.OnStopAggro();
        }
        ShowAggro();
    }

    /// <summary>
    /// Measured in two dimensions, unlike the distance in Hears, which uses all three.
    /// </summary>
    protected override float DistanceTo(Vector3 place) => Vector2.Distance(Transform.Position.Flat(), place.Flat());

    protected override void Step()
    {
        LookForPlayer();
        CheckHighAlertState();
        _attackCDElapsed += GameTime.StepLength;
        if (_enemyState.IsAggro) Fight();
        _modeTargetProcessor.UpdateProcess(_playerDistance);
        // IsStopped alone does not end the action: a running shot, a hostile state or a target
        // within detection range holds the end back.
        if (IsStopped && _playerDistance > _detectionRange && !_isShooting && !_enemyState.IsAggro) End();
    }

    protected virtual void OnTargetChanged()
    {
        _shoot.ChangeTarget(_enemyTarget.GetCurrentTargetTransform());
        // Ranges include the target's half size, so they are renewed before the aim behaviour gets
        // its own: an attack range of 6 and a half size of 0.5 give 6.5.
        UpdateRanges();
        _aimBehaviour.UpdateAttackRange(_attackRange);
    }

    /// <summary>A shot from the first aiming to the lowered gun.</summary>
    protected virtual IEnumerable<Wait> CoShoot()
    {
        _isShooting = true;
        _animator.SetAiming(true);
        _aimBehaviour.OnStartAim();
        foreach (var wait in _aiming ??= _aimStrategy.DoAiming()) yield return wait;
        foreach (var wait in _single ??= CoShootSingle()) yield return wait;
        foreach (var wait in _ending ??= CoWaitForEndShootAnim()) yield return wait;
        FinishShot(_animator, _aimStrategy);
    }

    protected virtual IEnumerable<Wait> CoShootSingle() => Release(_animator, _aimStrategy, _shoot, pullsTrigger: true);

    protected virtual IEnumerable<Wait> CoWaitForEndShootAnim()
    {
        // Keeps aiming while it waits; 0.2 seconds at a step of 0.02 make about ten rounds.
        for (float elapsed = 0; elapsed < _waitForShootAnim; elapsed += GameTime.StepLength)
        {
            _aimStrategy.AimManual();
            yield return Wait.Step;
        }
    }

    /// <summary>Aims on until the animation lets the shot go.</summary>
    /// <param name="pullsTrigger">False when that was done before aiming.</param>
    protected IEnumerable<Wait> Release(AEnemyAnimator animator, AAimStrategy aim, AEnemyShootStrategy shoot, bool pullsTrigger)
    {
        _aimStrategy.AimManual();
        if (pullsTrigger) animator.TriggerShoot();
        animator.SetShooting(true);
        // The animator decides when the shot leaves. Until it reports TriggeredShot the routine
        // stays here, and only stopping the routine ends the wait.
        while (!animator.TriggeredShot)
        {
            yield return Wait.Step;
            _aimStrategy.AimManual();
        }
        // Read after the wait, so the shot gets the target that the aim holds at release, not the
        // one from the start of the animation.
        shoot.SetTarget(aim.CurrentTarget);
        shoot.Shoot();
        // The pause between shots counts from the release, so the lowering of the gun is part of
        // it.
        _attackCDElapsed = 0;
        yield return Wait.Step;
    }

    protected void FinishShot(AEnemyAnimator animator, AAimStrategy aim)
    {
        animator.SetShooting(false);
        _aimBehaviour.OnFinishedShot();
        aim.ResetAim();
        animator.SetAiming(false);
        _isShooting = false;
    }

    /// <summary>Ends a shot in its middle, also when bullets of it are still to come.</summary>
    protected virtual void BreakOffShot()
    {
        // The stopped routine never reaches FinishShot, so the flags it would have cleared are
        // cleared here. If _isShooting stayed set, Fight would start no further shot.
        StopRoutines();
        _shoot.StopShoot();
        _aimStrategy.ResetAim();
        _animator.SetShooting(false);
        _animator.SetAiming(false);
        _isShooting = false;
    }

    protected override void OnPlayerTransChange() => _shoot.ChangeTarget(_enemyTarget.GetCurrentTargetTransform());

    /// <summary>One that sleeps hears nothing. One that hears passes the call on, and is deaf for a moment.</summary>
    protected override void OnListen(EnemyAggroSignal signal)
    {
        if (!IsOn || _enemyState.IsAggro || signal.enemy == _baseEnemy || _baseEnemy.IsDestroyed()) return;
        if (_enemyState.IsAmbush || _enemyState.IsSpawning || !_allowListenSignal) return;
        // Cleared before the call is passed on; otherwise two units that are merely on their guard
        // could answer each other without end. It also comes before the hearing test, so a call
        // from too far off or behind a wall starts the deaf time too.
        _allowListenSignal = false;
        if (!Hears(signal.enemy)) return;
        _isHighAlert = true;
        CheckPlayerDistance();
        // Only a target seen within detection range makes it hostile; otherwise the call just puts
        // it on its guard.
        if (_playerDistance < _detectionRange) SetupForGroup();
        _baseEnemy.ListenAggroSignal();
        CallOthers();
    }

    /// <summary>A unit that the first hit kills still calls the others.</summary>
    protected override void OnEnemyHeathChange(EnemyHealthChangeSignal signal)
    {
        if (_enemyState.IsAmbush) return;
        if (!_enemyState.IsAggro) StartAggro();
        if (signal.currentHealth > 0) return;
        BreakOffShot();
        _enemyState.IsAggro = false;
        _aimBehaviour.OnStopAggro();
        StopEffects();
    }

    protected override void OnForceAggro()
    {
        if (!_enemyState.IsAmbush && !_baseEnemy.IsDestroyed()) base.OnForceAggro();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Before the first Execute only the base part applies. Later, being enabled again also
        // clears what an interrupted shot may have left in animator and aim.
        if (!_spawned) return;
        _animator.SetShooting(false);
        _aimStrategy.ResetAim();
        if (_aimOnAggro) Later(Wait.PlayedFrames(2), ResetRig);
    }

    protected override void OnDestroyed() => _modeTargetProcessor.OnDestroy();

    protected override void OnStep()
    {
        if (!IsRunning) Rest();
        if (!_allowListenSignal) RecoverHearing();
        base.OnStep();
    }

    void Fight()
    {
        // A fire rate of 2 asks for 0.5 seconds since the last release. The routine is prepared
        // once and started anew for each shot.
        if (!_isShooting && _attackCDElapsed >= 1 / _record!.FireRate && _playerDistance < _attackRange)
        {
            _sequence ??= PrepareRoutine(CoShoot());
            _sequence.Start();
        }
        _aimBehaviour.AimUpdate(GameTime.StepLength, _isShooting, _attackRange >= _playerDistance);
        if (_aimOnAggro) _aimStrategy.AimNormal(_isShooting);
    }

    void StartAggro()
    {
        _isHighAlert = true;
        _aimBehaviour.OnStartAggro();
        // The first shot need not wait.
        _attackCDElapsed = 1 / _record!.FireRate;
        // Hostile before it calls, so that calls passed back by others end at the IsAggro test in
        // OnListen.
        SetupForGroup();
        CallOthers();
    }

    void CallOthers()
    {
        _signal.Fire(_patrolAggroSignal);
        _signal.Fire(_aggroSignal);
    }

    bool Hears(BaseEnemy caller)
    {
        var place = caller.Transform.Position;
        float distance = Vector3.Distance(Transform.Position, place);
        // The range is tested first, so a ray is cast only for callers near enough. Walls block
        // hearing even for a unit whose sight ignores them.
        return distance < caller.GetEnemyRecord().AggroSpreadRange && !IsBlocked(place, distance);
    }

    protected override void OnStopped()
    {
        BreakOffShot();
        _aimBehaviour.OnDispose();
    }

    void Rest()
    {
        // Turns back only once the unit has targeted the player; 180 degrees a second at a step of
        // 0.02 give 3.6 degrees a step.
        if (_enemyState.TargetedPlayer && _spawned && _rotateBackSpeed > 0)
            _gunRotateRig.LocalRotation = Rotations.Toward(_gunRotateRig.LocalRotation, _originGunRigRotation, _rotateBackSpeed * GameTime.StepLength);
        // The record is null until Init has run, and without it no range is set.
        if (_record is null || _enemyTarget.TargetIndex != EnemyTargetIndex.PlayerIndex) return;
        CheckPlayerDistance();
        _modeTargetProcessor.UpdateProcess(_playerDistance);
    }

    void RecoverHearing()
    {
        _listenAggroTimer += GameTime.StepLength;
        if (_listenAggroTimer < _cooldownListenSignal) return;
        _listenAggroTimer = 0;
        _allowListenSignal = true;
    }

    void ResetRig() => _gunRotateRig.LocalRotation = _originGunRigRotation;
}
