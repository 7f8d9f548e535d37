namespace Drellix.Game.Battle.Units;

/// <summary>Opens the way where a building stood, as soon as one falls.</summary>
public sealed class UpdatePathAction : Component
{
    [Setting] Collider _collider2D;
    [Inject] readonly SignalBus _signalBus;

    Bounds _bounds;

    protected override void OnStarted()
    {
        _bounds = _collider2D.Bounds;
        _signalBus.Subscribe<ConstructionExplodeSignal>(() => World.Paths.Update(_bounds));
    }
}
