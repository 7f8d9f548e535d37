/*
 * Watches for the target until the unit is hostile, then ends. Execute takes the first Step at
 * once, and each Step measures the distance, updates hesitation and hostility, and ends the action
 * if IsAggro is set. That flag lives in the injected EnemyState, so a call from another unit or a
 * hit can also set it between steps.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Notices the player and turns hostile, then leaves the fight to the rest of the script.</summary>
[Partner]
public sealed class DetectAggroAction : ABrainAction
{
    bool _stillInDetectRangeWhenStopShoot;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _modeTargetProcessor.Init(_detectionRange, UpdateRanges);
    }

    public override void Execute()
    {
        base.Execute();
        Step();
    }

    /// <summary>The fight was broken off. If the player is still near, the next look at attack range is enough to go on.</summary>
    public void CheckPlayerInDetectRange()
    {
        CheckPlayerDistance();
        // Takes the real distance, so a wall in between does not matter. The flag stays set until
        // StartAggro clears it.
        if (_realPlayerDistance < _detectionRange) _stillInDetectRangeWhenStopShoot = true;
    }

    public override void CheckAggroState()
    {
        if (!_enemyState.IsAggro && IsProvoked()) StartAggro();
        // A target out of sight is endlessly far, so losing sight of it ends the hostility too.
        if (_enemyState.IsAggro && _playerDistance > _detectionRange) _enemyState.IsAggro = false;
        ShowAggro();
    }

    protected override float DistanceTo(Vector3 place) => Vector3.Distance(Transform.Position, place);

    protected override void Step()
    {
        LookForPlayer();
        CheckHighAlertState();
        if (!_enemyState.IsAggro) return;
        StopConfusion();
        End();
    }

    protected override void OnListen(EnemyAggroSignal signal)
    {
        if (!IsOn || _baseEnemy.IsDestroyed()) return;
        if (!_enemyState.IsAggro && signal.enemy == _baseEnemy) return;
        if (DistanceTo(signal.enemy.Transform.Position) >= signal.enemy.GetEnemyRecord().AggroSpreadRange) return;
        _isHighAlert = true;
        CheckPlayerDistance();
        if (_playerDistance < _detectionRange) SetupForGroup();
        _baseEnemy.ListenAggroSignal();
    }

    protected override void OnEnemyHeathChange(EnemyHealthChangeSignal signal)
    {
        // A killing hit on a calm unit passes through here as well, so its call goes out before
        // the state is cleared.
        if (!_enemyState.IsAggro) StartAggro();
        if (signal.currentHealth > 0) return;
        _enemyState.IsAggro = false;
        StopEffects();
    }

    /// <summary>
    /// With ranges of 3 hard, 6 aggro and 9 attack, a target seen at 2 provokes any unit, at 5 one
    /// on its guard, and at 8 only one that broke off a fight with the target near.
    /// </summary>
    bool IsProvoked()
    {
        if (_playerDistance < _hardAggroRange) return true;
        if (_isHighAlert && _playerDistance < _aggroRange) return true;
        return _stillInDetectRangeWhenStopShoot && _playerDistance < _attackRange;
    }

    void StartAggro()
    {
        SetupForGroup();
        _stillInDetectRangeWhenStopShoot = false;
        _signal.Fire(_aggroSignal);
    }
}
