using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>Leaps up where a prisoner was freed, then flies to the counter.</summary>
public sealed class FlyingPOWStar : Component
{
    /// <summary>Seconds that it is seen in the field, and of its flight.</summary>
    const float ScaleTime = 0.6f, MoveTime = 0.7f;

    Vector3 _worldPos;
    bool _pinPosition;

    UIRect Rect => (UIRect)Transform;

    /// <param name="from">In the field.</param>
    public void Fly(Vector3 from, UIRect to, Action callbackOnFinish)
    {
        _worldPos = from;
        _pinPosition = true;
        Pin();
        var layer = (UIRect)Transform.Parent!;
        World.Tweens.Sequence(this)
            .Append(Rect.PunchScale(new Vector3(0.5f), ScaleTime, vibrato: 5))
            .Call(() => _pinPosition = false)
            .Append(Rect.SlideTo(layer.FromCanvas(to.Centre), MoveTime).WithEase(Ease.InExpo))
            .Call(callbackOnFinish)
            .Call(Object.Destroy);
    }

    protected override void OnFrame()
    {
        if (_pinPosition) Pin();
    }

    /// <summary>The camera goes on meanwhile.</summary>
    void Pin()
    {
        if (World.Scenery.Cameras.Main is { } camera) Rect.AnchoredPosition = ((UIRect)Transform.Parent!).FromCanvas(camera.WorldToCanvas(_worldPos).Flat());
    }
}
