/*
 * Turns signals of a unit into one call of the callback given to Init. Each subclass subscribes to
 * its own signal in Listen and calls Trigger once its threshold is met; the flag in Trigger drops
 * later calls.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>What takes a script to another phase.</summary>
public abstract class APhaseChangeCondition : Component
{
    Action _onTrigger;
    bool _triggered;

    public void Init(SignalBus signalBus, Action onTrigger)
    {
        // Stored before Listen subscribes, so that a signal finds the callback set.
        _onTrigger = onTrigger;
        Listen(signalBus);
    }

    protected abstract void Listen(SignalBus signalBus);

    protected void Trigger()
    {
        if (_triggered) return;
        _onTrigger();
        _triggered = true;
    }
}

/// <summary>The unit has lost health.</summary>
public sealed class HealthChanger : APhaseChangeCondition
{
    [Setting("Share of its full health, 0 to 1.")] float _triggerHealth = 0.35f;

    protected override void Listen(SignalBus signalBus) => signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // With 0.35 and a full health of 1000 this holds from 350 downwards, and again at each
        // later hit, which Trigger ignores.
        if (signal.currentHealth <= signal.maxHealth * _triggerHealth) Trigger();
    }
}

/// <summary>Parts of it have exploded.</summary>
public sealed class FragmentExplode : APhaseChangeCondition
{
    [Setting("How many parts have to explode.")] int _explodeFrament = 2;

    int _count;

    protected override void Listen(SignalBus signalBus) => signalBus.Subscribe<BossFragmentExplodeSignal>(OnExploded);

    void OnExploded()
    {
        _count++;
        // Equal, not at least: with 2 the second explosion triggers and the third does nothing.
        if (_count == _explodeFrament) Trigger();
    }
}

/// <summary>Somebody says so.</summary>
public sealed class SignalChange : APhaseChangeCondition
{
    protected override void Listen(SignalBus signalBus) => signalBus.Subscribe<ChangePhaseSignal>(Trigger);
}
