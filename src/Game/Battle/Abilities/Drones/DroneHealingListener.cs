/*
 * Turns low squad health into one repair at a time. The health signal only sets a flag, and OnStep
 * acts on it once the cooldown has run out, so a drop during the cooldown is kept for later.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Sends the drone to repair the squad when its health runs low.</summary>
public sealed class DroneHealingListener : Component
{
    [Setting("Share of health, 0 to 1, below which it repairs.")] float _hpPercent = 0.5f;
    [Setting] ActsControl _actsControl;
    [Setting("The repair among the actions of its script.")] int _actionIndex = 1;
    [Setting("Seconds from one repair to the next.")] float _cooldownTime = 60;
    [Inject] readonly SquadStats _squad;

    float _cooldown;
    bool _isBelow;

    protected override void OnEnabled() => ListenWhileOn<PlayerHealthChangeSignal>(OnPlayerHealthChange);

    protected override void OnStep()
    {
        _cooldown = MathF.Max(0, _cooldown - GameTime.StepLength);
        if (!_isBelow || _cooldown > 0) return;
        // Only another health signal sets this again, so health that stays low without changing
        // starts no second repair.
        _isBelow = false;
        _cooldown = _cooldownTime;
        _actsControl.ForceRunLoopActionAtIndex(_actionIndex);
    }

    void OnPlayerHealthChange(PlayerHealthChangeSignal signal)
    {
        // Signals of other slots leave the flag as it is. Zero health clears it, so a vehicle that
        // is lost calls for no repair.
        if (signal.slot == _squad.CurrentSlot) _isBelow = signal.currentHealth > 0 && signal.currentHealth / signal.maxHealth < _hpPercent;
    }
}
