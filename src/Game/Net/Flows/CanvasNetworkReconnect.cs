namespace Drellix.Game.Net.Flows;

/// <summary>The page on which the game connects anew: it runs the flows of the start once more and then goes home.</summary>
public sealed class CanvasNetworkReconnect : Component
{
    [Setting] RangeWidget _slider;
    [Setting] TextWidget _tmpState;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SceneDirector _sceneDirector;
    [Inject] readonly IScreenManager _screenManager;

    protected override void OnStarted()
    {
        _signalBus.Subscribe<LoadingSignal>(OnLoading);
        Listen<LoadBlueprintDataSucceededSignal>(_sceneDirector.LoadHomeMenuScene);
        _signalBus.Subscribe<BlueprintIsDamagedSignal>(OnBlueprintDamaged);
        _signalBus.Fire(LoadingSignal.Start());
    }

    void OnLoading(LoadingSignal signal)
    {
        _slider.Value = signal.Percent;
        if (signal.Message.Length > 0) _tmpState.Text = signal.Message;
        else _tmpState.WriteShare((long)(signal.Percent * 100));
    }

    void OnBlueprintDamaged() => _screenManager.OpenScreen<UIPopupDamagedPresenter>().Forget(this);
}
