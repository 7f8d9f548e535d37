/*
 * Steers what follows when a child action ends. GoOn either changes the phase, lets the base carry
 * on, or holds back new attacks until none runs and then begins the rest. The end of the rest
 * starts a new set. The health share comes from signals, and is only looked at in GoOn.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Keeps a number of attacks running until the boss has lost enough health. Those that run then are the last ones; after them it says so,
/// and waits for whoever takes the script on.
/// </summary>
public sealed class SameTimeFrequentlyWithChangePhaseAction : SameTimeFrequentlyAction
{
    [Setting("Share of its full health, 0 to 1.")] float _changePhaseWhenHealBelow = 0.5f;
    [Setting("Once, when the last attack has ended.")] Calls _changePhaseEvent = new();
    [Setting("Runs alone now and then, so that the boss rests.")] ABaseAction? _coolDownAction;
    [Setting("Attacks after which the boss rests.")] int _cooldownAfterRun = 4;
    [Setting("While one of these runs, no attack counts for the rest.")] ABaseAction[] _exceptionCooldownActions = [];

    /// <summary>
    /// Full until the first signal tells otherwise.
    /// </summary>
    float _healPercent = 1;
    int _countActing;
    bool _phaseChanged;

    protected override IEnumerable<ABaseAction> Children => _coolDownAction is null ? base.Children : base.Children.Append(_coolDownAction);

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealChange);
    }

    protected override void OnChildEnded(ABaseAction child)
    {
        if (child == _coolDownAction) StartSet();
        else base.OnChildEnded(child);
    }

    protected override void GoOn(int ended)
    {
        if (!_phaseChanged && _healPercent < _changePhaseWhenHealBelow) ChangePhase();
        else if (!IsRestDue()) base.GoOn(ended);
        else if (IsIdle)
        {
            _countActing = 0;
            _coolDownAction!.Begin();
        }
    }

    void ChangePhase()
    {
        // Nothing new is begun while others still run, so the set runs out, and the call that
        // finds it idle changes the phase.
        if (!IsIdle) return;
        _phaseChanged = true;
        _changePhaseEvent.Run();
    }

    bool IsRestDue()
    {
        if (_coolDownAction is null) return false;
        // Asking also counts, so GoOn may ask only once for each end. With 4, the first three ends
        // go on as usual and the fourth makes the rest due; it stays due until the count is set
        // back.
        if (!Array.Exists(_exceptionCooldownActions, IsActing)) _countActing++;
        return _countActing >= _cooldownAfterRun;
    }

    void OnHealChange(EnemyHealthChangeSignal signal) => _healPercent = signal.currentHealth / signal.maxHealth;
}
