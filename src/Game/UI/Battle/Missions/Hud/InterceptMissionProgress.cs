using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Game.UI.Battle;

/// <summary>How far the caravan has come: a small train on its way. At the end of the bar what is left of it has got away.</summary>
public sealed class InterceptMissionProgress : Component
{
    [Setting] Bar _slider;
    [Setting("Goes along the bar.")] UIRect _train;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<InterceptProgressSignal>(OnProgress);

    void OnProgress(InterceptProgressSignal signal)
    {
        _slider.Value = signal.progress;
        float way = ((UIRect)Transform).Width - _train.Width;
        _train.AnchoredPosition = _train.AnchoredPosition with { X = Math.Clamp(signal.progress, 0, 1) * way };
    }
}
