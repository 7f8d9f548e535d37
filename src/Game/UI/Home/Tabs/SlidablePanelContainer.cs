using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

/// <summary>
/// Panels side by side, each as wide as the screen, of which one is in view. What is out of view is not drawn. The camera of
/// the 3D base moves along, so that the base seems to stand on its panel.
/// </summary>
public sealed class SlidablePanelContainer : Component
{
    /// <summary>The panel below which the base lies.</summary>
    const int BasePanel = 1;

    const float SlideTime = 0.2f;

    [Setting("From left to right; left out, the nodes below it.")] UIRect[] _panels = [];
    [Setting("Looks at the 3D base.")] Camera? _basementCamera;
    [Setting("Moves with the base.")] UIRect? _uiBg;

    Action? _onComplete;
    Vector3 _basementOrigin, _panelSizeXInWorldSpace;
    float _bgOrigin;

    /// <summary>Whether each panel takes taps.</summary>
    bool?[] _hits = [];

    int _cachedPanel;
    bool _isPlaced;

    /// <summary>Width of a panel in canvas units.</summary>
    float PanelSizeX => ((UIRect)Transform).Width;

    /// <summary>Runs when the next slide has ended. A later one takes its place.</summary>
    public void AddCompleteSlideAction(Action action) => _onComplete = action;

    public void CompleteSlideAction()
    {
        var complete = _onComplete;
        _onComplete = null;
        complete?.Invoke();
    }

    /// <param name="isFirstShow">Jumps there.</param>
    public void SlideContainer(int targetPanel, bool isFirstShow)
    {
        Place();
        HandleBasementSlide(targetPanel);
        _cachedPanel = targetPanel;
        Transform.KillTweens();
        float x = -PanelSizeX * targetPanel;
        if (isFirstShow)
        {
            Transform.LocalPosition = Transform.LocalPosition with { X = x };
            Show(targetPanel, isSliding: false);
            return;
        }
        Show(targetPanel, isSliding: true);
        Transform.MoveLocalTo(Axis.X, x, SlideTime).On(Clock.Real).OnComplete(() =>
        {
            Show(targetPanel, isSliding: false);
            CompleteSlideAction();
        });
    }

    protected override void OnStarted() => Place();

    void Place()
    {
        if (_isPlaced) return;
        _isPlaced = true;
        if (_panels.Length == 0) _panels = [.. Transform.Children.OfType<UIRect>()];
        _hits = Array.ConvertAll(_panels, static panel => panel.Hits);
        for (int i = 0; i < _panels.Length; i++) _panels[i].LocalPosition = new Vector3(PanelSizeX * i, 0, 0);
        if (_uiBg is not null) _bgOrigin = _uiBg.LocalPosition.X;
        if (_basementCamera is null) return;
        _basementOrigin = _basementCamera.Position;
        _panelSizeXInWorldSpace = _basementCamera.ScreenToWorld(new Vector3(Camera.Screen.X, 0, 0)) - _basementCamera.ScreenToWorld(default);
    }

    /// <summary>What slides away takes no taps any more: it would begin things that are out of sight a moment later.</summary>
    void Show(int target, bool isSliding)
    {
        for (int i = 0; i < _panels.Length; i++)
            (_panels[i].IsShown, _panels[i].Hits) = (isSliding || i == target, i == target ? _hits[i] : false);
    }

    void HandleBasementSlide(int target)
    {
        if (_basementCamera is null) return;
        if (target == BasePanel)
        {
            MoveBase(_cachedPanel - BasePanel, 0);
            return;
        }
        if (_cachedPanel != BasePanel) return;
        int way = target - BasePanel;
        MoveBase(0, way);
        if (_uiBg is null) return;
        _uiBg.LocalPosition += new Vector3(MathF.CopySign(PanelSizeX, way), 0, 0);
        _uiBg.MoveLocalTo(Axis.X, _bgOrigin, SlideTime / Math.Abs(way)).On(Clock.Real);
    }

    /// <param name="from">In panels from the base.</param>
    void MoveBase(int from, int to)
    {
        var camera = _basementCamera!.Transform;
        camera.KillTweens();
        camera.Position = _basementOrigin + _panelSizeXInWorldSpace * from;
        camera.MoveTo(_basementOrigin + _panelSizeXInWorldSpace * to, SlideTime).On(Clock.Real);
    }
}
