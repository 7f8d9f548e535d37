namespace Drellix.Game.UI.Battle;

/// <summary>Takes what belongs to a fight off the screen when the level is over.</summary>
public sealed class BossCanvasDisable : Component
{
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State is LevelState.Victory or LevelState.Defeat) Object.Hide();
    }
}
