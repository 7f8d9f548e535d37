using Drellix.Game.Battle.Combat.BuffSystem.Conditions;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;
using Drellix.Game.Battle.Combat.BuffSystem.Stacks;

namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>
/// A timed or conditional status of one holder. It is idle, added (it waits for its first trigger) or active (its duration
/// and ticks run). A holder keeps one for each id and uses it again, so that adding a known buff allocates nothing. Each effect
/// may kill the holder and so end the buff; those after it are then left out.
/// </summary>
public sealed class Buff
{
    /// <summary>Seconds by which a sum of steps may miss a duration.</summary>
    internal const float Rounding = 1e-4f;

    readonly IBuffStack _buffStack;
    readonly ABuffEffect[] _buffEffects;

    /// <summary>Null for buffs that show no icon.</summary>
    readonly SignalBus? _signalBus;
    readonly ActiveBuffSignal _activeBuffSignal = new() { FromBuffSystem = true };
    readonly BuffCountDownSignal _buffCountDownSignal = new();

    float _timeRemaining, _timeToTick, _currentCooldownTime;
    bool _isEnding;

    public Buff(BuffRecord record, ABuffCondition addCondition, ABuffCondition triggerCondition,
        ABuffCondition endCondition, ABuffEffect[] effects, SignalBus signalBus)
    {
        BuffRecord = record;
        (AddCondition, TriggerCondition, EndCondition) = (addCondition, triggerCondition, endCondition);
        _buffEffects = effects;
        _buffStack = record.StackType == BuffStackType.StackIndependent ? new IndependentStack(this, record.Duration) : new NormalStack();
        if (!record.DisplayBuffHUD) return;
        _signalBus = signalBus;
        (_activeBuffSignal.ID, _activeBuffSignal.BuffType, _buffCountDownSignal.ID) = (record.ID, record.BuffType, record.ID);
    }

    public BuffRecord BuffRecord { get; }

    /// <summary>Who cast it this time; null for nobody.</summary>
    public IFactor? FactorCastBuff { get; private set; }

    /// <summary>The holder, while the buff is on it.</summary>
    public IBuffHolder? Target { get; private set; }

    public ABuffCondition AddCondition { get; }

    public ABuffCondition TriggerCondition { get; }

    public ABuffCondition EndCondition { get; }

    public bool IsAdded { get; private set; }

    public bool IsActive { get; private set; }

    public bool IsEnded => !IsAdded && !IsActive;

    /// <summary>It holds its holder, up to the moment at which it lets go.</summary>
    public bool IsStunning => IsActive && !_isEnding && BuffRecord.BuffType == BuffType.Stun;

    public int StackCount => _buffStack.StackCount;

    public bool IsCooldowned => _currentCooldownTime <= 0;

    /// <summary>Seconds until the duration is over.</summary>
    public float TimeRemaining => _timeRemaining;

    /// <summary>Applies the buff unless it is active. One that waits for its trigger only gets a new caster.</summary>
    public void ReActive(IFactor? factorCastBuff, IBuffHolder target)
    {
        AddCondition.OnReactive(factorCastBuff, target);
        TriggerCondition.OnReactive(factorCastBuff, target);
        EndCondition.OnReactive(factorCastBuff, target);
        if (!IsCooldowned || !AddCondition.IsSastify()) return;
        (FactorCastBuff, Target) = (factorCastBuff, target);
        _buffStack.Initialized();
        if (IsEnded) OnAdd(factorCastBuff, target);
    }

    /// <summary>Adds the active buff once more.</summary>
    /// <returns>Whether it gained a stack.</returns>
    public bool TryAddStack(IFactor? otherFactor)
    {
        if (!AddCondition.IsSastify() || BuffRecord.StackType == BuffStackType.UnStackable) return false;
        bool isOverwrite = BuffRecord.StackType == BuffStackType.StackOverwrite;
        if (StackCount >= BuffRecord.MaxStackCount)
        {
            if (isOverwrite) _timeRemaining = BuffRecord.Duration;
            return false;
        }
        _buffStack.AddStack();
        _timeRemaining = BuffRecord.Duration;
        OnAddStack(isOverwrite ? otherFactor : null);
        Target?.Tell(BuffEventType.OnBuffAdd, BuffRecord.ID, StackCount);
        return true;
    }

    /// <summary>Takes a stack away before its time.</summary>
    public void ForceReduceStack(IFactor? factor)
    {
        if (!IsActive || StackCount < 1) return;
        _buffStack.ForceReduceStack();
        OnLostStack(factor);
        if (StackCount < 1 && BuffRecord.EndType == BuffEventType.OnRunOutOfStack) End();
    }

    /// <summary>Each trigger also counts as one more stack for the effects.</summary>
    public void Trigger()
    {
        if (!IsAdded || !TriggerCondition.IsSastify()) return;
        foreach (var effect in _buffEffects)
            if (IsAdded) effect.Trigger();
        Activate(BuffActiveType.OnTrigger);
        OnAddStack(FactorCastBuff);
    }

    /// <summary>Ends the buff if its end condition holds.</summary>
    public void End()
    {
        if (IsAdded && EndCondition.IsSastify()) ForceEnd();
    }

    public void ForceEnd()
    {
        // Two buffs may end each other.
        if (IsEnded || _isEnding) return;
        _isEnding = true;
        try
        {
            foreach (var effect in _buffEffects) effect.End();
            Target?.Tell(BuffEventType.OnBuffLost, BuffRecord.ID);
            Target?.Tell(BuffEventType.OnBuffTypeLost, (int)BuffRecord.BuffType);
        }
        finally
        {
            Reset();
        }
    }

    /// <summary>One physics step.</summary>
    public void OnUpdate(float deltaTime)
    {
        if (IsActive)
        {
            RunDuration(deltaTime);
            if (BuffRecord.TickTime > 0) RunTicks(deltaTime);
        }
        else if (!IsAdded && _currentCooldownTime > 0) _currentCooldownTime -= deltaTime;
    }

    internal void OnLostStack(IFactor? factor)
    {
        if (!IsAdded || !IsActive) return;
        foreach (var effect in _buffEffects) effect.OnLostStack(factor);
    }

    void OnAddStack(IFactor? otherFactor)
    {
        if (!IsAdded || !IsActive) return;
        foreach (var effect in _buffEffects) effect.OnAddStack(otherFactor);
    }

    void OnAdd(IFactor? factorCastBuff, IBuffHolder target)
    {
        IsAdded = true;
        _timeRemaining = BuffRecord.Duration;
        foreach (var effect in _buffEffects)
            if (IsAdded) effect.OnAdd(factorCastBuff, target);
        Activate(BuffActiveType.OnAdd);
        Target?.Tell(BuffEventType.OnBuffAdd, BuffRecord.ID, StackCount);
        Target?.Tell(BuffEventType.OnBuffTypeAdd, (int)BuffRecord.BuffType);
        if (BuffRecord.TriggerType == BuffEventType.Immediately) Trigger();
        if (BuffRecord.EndType == BuffEventType.Immediately) End();
    }

    void Activate(BuffActiveType type)
    {
        if (!IsAdded || IsActive || BuffRecord.ActiveType != type) return;
        IsActive = true;
        _signalBus?.Fire(_activeBuffSignal);
        if (BuffRecord.TickTime > 0) Tick();
    }

    void RunDuration(float deltaTime)
    {
        _buffStack.OnUpdate(deltaTime);
        ShowCountDown(_timeRemaining);
        _timeRemaining -= deltaTime;
        if (_timeRemaining <= Rounding) End();
    }

    void RunTicks(float deltaTime)
    {
        _timeToTick -= deltaTime;
        while (IsActive && _timeToTick <= Rounding) Tick(_timeToTick);
    }

    /// <param name="left">Seconds that are owed from the tick before.</param>
    void Tick(float left = 0)
    {
        _timeToTick = left + BuffRecord.TickTime;
        foreach (var effect in _buffEffects)
            if (IsActive) effect.OnTickTime(BuffRecord.TickTime);
    }

    void ShowCountDown(float timeRemaining)
    {
        if (_signalBus is null) return;
        (_buffCountDownSignal.timeRemaining, _buffCountDownSignal.stackCount) = (timeRemaining, StackCount);
        _signalBus.Fire(_buffCountDownSignal);
    }

    void Reset()
    {
        (FactorCastBuff, Target) = (null, null);
        _buffStack.ResetData();
        _timeRemaining = BuffRecord.Duration;
        _currentCooldownTime = BuffRecord.Cooldown;
        ShowCountDown(-1);
        IsAdded = IsActive = _isEnding = false;
    }
}
