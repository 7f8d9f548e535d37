namespace Drellix.Game.Battle.Units;

/// <summary>Does something once, when the unit's health says so.</summary>
public abstract class AHealthListener : Component
{
    [Setting("Share of its full health, 0 to 1.")] float _triggerHealth = 0.35f;
    [Setting] Calls _onTriggerEvent = new();
    [Inject] readonly SignalBus _signalBus;

    bool _triggered;

    /// <summary>Does it now, as often as it is called.</summary>
    public virtual void TriggerEvent() => _onTriggerEvent.Run();

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(Trigger);

    protected abstract bool IsFilled(float health, float threshold);

    void Trigger(EnemyHealthChangeSignal signal)
    {
        if (_triggered || !IsFilled(signal.currentHealth, signal.maxHealth * _triggerHealth)) return;
        _triggered = true;
        TriggerEvent();
    }
}

/// <summary>The unit's health has fallen so far.</summary>
public sealed class HealChangeListener : AHealthListener
{
    protected override bool IsFilled(float health, float threshold) => health <= threshold;
}

/// <summary>The unit's health has risen so far. The first change does not count.</summary>
public sealed class HealthGreaterChangeListener : AHealthListener
{
    bool _firstCheckPassed;

    protected override bool IsFilled(float health, float threshold)
    {
        bool isFirst = !_firstCheckPassed;
        _firstCheckPassed = true;
        return !isFirst && health >= threshold;
    }
}

/// <summary>The unit's health has fallen so far, and a condition holds.</summary>
public sealed class ConditionalHealthChangeListener : AHealthListener
{
    [Setting] ACondition _condition;

    protected override bool IsFilled(float health, float threshold) => health <= threshold && _condition.IsFilled();
}
