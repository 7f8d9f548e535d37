/*
 * Slides and scales a node together between a start and an end state. Play and Back share Move
 * with the ends swapped, and the forced versions share Jump, which sets both values at once.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Moves and scales a node between two places.</summary>
public sealed class DoMoveAnimation : TweenAnimation
{
    [Setting("Left out, its own node.")] UIRect? _rectTransform;
    [Setting("Canvas units from its anchor.")] Vector2 _startPos;
    [Setting("Canvas units from its anchor.")] Vector2 _endPos;
    [Setting] float _startScale = 1;
    [Setting] float _endScale = 1;
    [Setting("Seconds.")] float _playDuration = 0.2f;
    [Setting("Seconds.")] float _backDuration = 0.1f;
    [Setting] Easing _playEase = Ease.OutQuad;
    [Setting] Easing _backEase = Ease.OutQuad;

    UIRect Moved => _rectTransform ??= (UIRect)Transform;

    public override TweenRun Play() => Move(_startScale, _endScale, _endPos, _playDuration, _playEase);

    public override TweenRun Back() => Move(_endScale, _startScale, _startPos, _backDuration, _backEase);

    public override void ForcePlay() => Jump(_endPos, _endScale);

    public override void ForceBack() => Jump(_startPos, _startScale);

    TweenRun Move(float fromScale, float toScale, Vector2 to, float seconds, Easing ease)
    {
        // The scale is set back to fromScale first, while the slide below begins where the node
        // is. This run isn't returned: a caller gets only the slide, which lasts equally long. The
        // chosen easing applies to the slide alone.
        Moved.ScaleTo(toScale, seconds).From(fromScale).On(Clock.Real);
        return Moved.SlideTo(to, seconds).On(Clock.Real).WithEase(ease);
    }

    /// <summary>
    /// One number scales all three axes alike.
    /// </summary>
    void Jump(Vector2 place, float scale) => (Moved.AnchoredPosition, Moved.LocalScale) = (place, new Vector3(scale));
}
