namespace Drellix.Game.Battle.Bosses;

/// <summary>Does something when the last boss of the level has died.</summary>
public sealed class BossDieListener : Component
{
    [Setting] Calls _onBossDieEvent = new();
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<BossDieSignal>(OnBossDie);

    void OnBossDie() => _onBossDieEvent.Run();
}
