using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Game.UI.Battle;

/// <summary>How far the caravan has come. At the end of the bar what is left of it has got away.</summary>
public sealed class InterceptMissionProgress : Component
{
    [Setting] Bar _slider;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<InterceptProgressSignal>(signal => _slider.Value = signal.progress);
}
