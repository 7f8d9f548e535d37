/*
 * Moves a notice along X between its place at 0 and a waiting place at _posX. ShowNotify and
 * ClosePopup both go through Slide, which keeps the latest run in _slide and returns it, so the
 * caller can follow it.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Slides a notice in and out.</summary>
[Partner]
public sealed class NotifyAnimation : Component
{
    /// <summary>Seconds.</summary>
    const float SlideTime = 0.3f;

    [Setting("What slides.")] UIRect _rectTrans;
    [Setting("Hidden in a tutorial.")] Button? _closeBtn;
    [Setting("The panel.")] UIRect _popup;
    [Setting("Shown in a tutorial only.")] UIRect? _tutFX;
    [Setting("Where it waits out of sight, in canvas units from its place.")] int _posX = -1000;

    TweenRun _slide;

    public TweenRun ShowNotify(bool isTut)
    {
        _closeBtn?.Object.SetActive(!isTut);
        _tutFX?.Object.SetActive(isTut);
        _popup.Object.Show();
        return Slide(_posX, 0);
    }

    public TweenRun ClosePopup() => Slide(0, _posX);

    TweenRun Slide(float from, float to)
    {
        // Ends the earlier run first, or two tweens would pull at X together.
        _slide.Kill();
        _rectTrans.AnchoredPosition = _rectTrans.AnchoredPosition with { X = from };
        return _slide = _rectTrans.SlideTo(Axis.X, to, SlideTime).On(Clock.Real);
    }
}
