namespace Drellix.Game.DevTools.Stands;

/// <summary>Tells those around it what else only a certain fight or mission would tell them.</summary>
public sealed class TrialSignals : Component
{
    [Inject] readonly SignalBus _signalBus;

    bool _isImmortal;

    /// <summary>Nothing can hurt the player; the next call takes it back.</summary>
    public void ToggleImmortal() => _signalBus.Fire(new PlayerImmortalSignal { immortal = _isImmortal = !_isImmortal });

    /// <summary>A part of the unit has exploded.</summary>
    public void ExplodePart() => _signalBus.Fire<BossFragmentExplodeSignal>();
}
