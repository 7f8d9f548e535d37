namespace Drellix.Game.Battle.Units;

/// <summary>The unit marches on the factory. Who hits it draws it away, until the player is out of its sight.</summary>
public sealed class DefenseModeProcessor(IEnemyTarget enemyTarget, SignalBus signalBus) : IModeTargetProcessor
{
    float _cachedDetectRange;
    Action _onTargetChanged;

    /// <summary>False once it was ordered to attack the player.</summary>
    bool _allowUpdate = true;

    /// <summary>Whoever waits in his pool hears no orders.</summary>
    bool _isGone;

    public void Init(float enemyDetectRange, Action onTargetChanged)
    {
        _cachedDetectRange = enemyDetectRange;
        _onTargetChanged = onTargetChanged;
        signalBus.Subscribe<LoadEnemyHealthSignal>(OnAppeared);
        signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
        signalBus.Subscribe<EnemyTargetPlayerSignal>(OnTargetPlayer);
    }

    public void UpdateProcess(float playerDistance)
    {
        if (_allowUpdate && IsOnPlayer && playerDistance > _cachedDetectRange) Turn(EnemyTargetIndex.MainTargetIndex);
    }

    public void OnDestroy()
    {
        signalBus.Unsubscribe<LoadEnemyHealthSignal>(OnAppeared);
        signalBus.Unsubscribe<EnemyHealthChangeSignal>(OnHealthChange);
        signalBus.Unsubscribe<EnemyTargetPlayerSignal>(OnTargetPlayer);
    }

    bool IsOnPlayer => enemyTarget.TargetIndex == EnemyTargetIndex.PlayerIndex;

    void OnAppeared() => _isGone = false;

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0)
        {
            (_allowUpdate, _isGone) = (true, true);
            Turn(EnemyTargetIndex.MainTargetIndex);
        }
        else if (_allowUpdate && !IsOnPlayer) Turn(EnemyTargetIndex.PlayerIndex);
    }

    void OnTargetPlayer()
    {
        if (_isGone) return;
        Turn(EnemyTargetIndex.PlayerIndex);
        _allowUpdate = false;
    }

    void Turn(int index)
    {
        enemyTarget.SetTargetIndex(index);
        _onTargetChanged();
    }
}

/// <summary>Units that defend nothing are told to attack the player.</summary>
public sealed class EnemyTargetPlayerSignal;
