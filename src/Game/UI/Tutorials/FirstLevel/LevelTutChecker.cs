namespace Drellix.Game.UI.Tutorials;

/// <summary>What must be done before guns aim at a gate.</summary>
public sealed class PresetGateCheck
{
    [Setting] public Gate Gate { get; private set; }

    [Setting] public ADestroyableConstruct[] Constructs { get; private set; } = [];

    [Setting] public BaseEnemy[] Enemies { get; private set; } = [];

    [Setting("A prisoner is free.")] public bool RequireRescue { get; private set; }

    public bool IsComplete { get; set; }
}

/// <summary>Keeps the gates of the first level shut until the player has done what stands before them.</summary>
public sealed class LevelTutChecker : Component
{
    /// <summary>Seconds until all units are there.</summary>
    const float Delay = 1;

    [Setting] PresetGateCheck[] _checks = [];
    [Inject] readonly SignalBus _signalBus;

    bool _clearRescue, _startChecking;

    protected override void OnStarted()
    {
        _signalBus.Subscribe<RescuedPOWSignal>(() => _clearRescue = true);
        StartRoutine(Begin());
    }

    protected override void OnStep()
    {
        if (!_startChecking) return;
        foreach (var check in _checks)
        {
            if (check.IsComplete || !IsMet(check)) continue;
            check.IsComplete = true;
            SetTargetable(check.Gate, true);
        }
    }

    /// <summary>The level listens from its third frame on.</summary>
    IEnumerator<Wait> Begin()
    {
        yield return Wait.PlayedFrames(3);
        foreach (var check in _checks) SetTargetable(check.Gate, false);
        yield return Wait.Seconds(Delay);
        _startChecking = true;
    }

    bool IsMet(PresetGateCheck check) =>
        (_clearRescue || !check.RequireRescue)
        && Array.TrueForAll(check.Constructs, static construct => !construct.IsAlive() || construct.IsDestroyed())
        && Array.TrueForAll(check.Enemies, static enemy => !enemy.IsAlive() || enemy.IsDestroyed());

    void SetTargetable(Gate gate, bool isOn) => _signalBus.Fire(new ConstructionUntargetableSignal { construct = gate, targetable = isOn });
}
