namespace Drellix.Game.Net.Flows;

/// <summary>Starts the game step by step. Without a server there is one step: the tables.</summary>
[Coming]
public sealed class NetMonoBehavior : Component
{
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted()
    {
        _signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnLoaded);
        StartRoutine(Load());
    }

    protected override void OnDestroyed() => _signalBus.Unsubscribe<LoadBlueprintDataSucceededSignal>(OnLoaded);

    IEnumerator<Wait> Load()
    {
        yield return Wait.NextFrame;
        _signalBus.Fire(new LoadingSignal { Percent = 0.6f, Message = "Begin load blueprint data..." });
        _signalBus.Fire<LoadBlueprintDataSignal>();
    }

    void OnLoaded() => _signalBus.Fire(new LoadingSignal { Percent = 0.95f, Message = "Game starting..." });
}
