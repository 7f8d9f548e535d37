using Drellix.Engine.Tweens;

namespace Drellix.Game.Net.Flows;

/// <summary>The page between two scenes: a hint, and a bar that fills while the next scene is loaded beside it.</summary>
public sealed class CanvasInnerLoading : Component
{
    /// <summary>Where the bar stands when the next scene is asked for, and the seconds until then and from there to the end.</summary>
    const float Asked = 0.8f, TimeToAsk = 0.5f, TimeToEnd = 0.2f;

    [Setting] RangeWidget _slider;
    [Setting] TextWidget _tmpHint;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SceneDirector _sceneDirector;
    [Inject] readonly HintBlueprint _hintBlueprint;

    protected override void OnStarted()
    {
        if (_hintBlueprint.Count > 0) _tmpHint.Text = _hintBlueprint.GetRandomHint();
        _signalBus.Subscribe<FinishLoadingNewSceneSignal>(OnFinished);
        _slider.ValueTo(Asked, TimeToAsk).On(Clock.Real).OnComplete(() => _sceneDirector.LoadNextScene(additive: true));
    }

    void OnFinished() =>
        _slider.ValueTo(1, TimeToEnd).On(Clock.Real).OnComplete(() => _sceneDirector.UnloadSceneInBuildAsync(SceneNames.InnerLoading).Forget(this));
}
