/*
 * Slides a node between two coordinates on one axis, while the subclasses supply the axis and both
 * ends. Play and Back return the running tween, and ForcePlay and ForceBack set the place at once.
 * The other coordinate is left alone by the jumps.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Moves a node to and fro along one axis.</summary>
public abstract class DoMoveAlong(Axis axis) : TweenAnimation
{
    [Setting("Left out, its own node.")] UIRect? _rectTransform;
    [Setting("Seconds.")] float _playDuration = 0.4f;
    [Setting("Seconds.")] float _backDuration = 0.4f;
    [Setting] Easing _playEase = Ease.OutQuad;
    [Setting] Easing _backEase = Ease.OutQuad;

    /// <summary>
    /// Looked up on first use and then kept, so a node set in the layout wins over its own.
    /// </summary>
    UIRect Moved => _rectTransform ??= (UIRect)Transform;

    protected abstract float Start { get; }

    protected abstract float End { get; }

    /// <summary>
    /// No start is given, so the slide sets out from where the node is, not from Start. It runs on
    /// the real clock.
    /// </summary>
    public override TweenRun Play() => Moved.SlideTo(axis, End, _playDuration).On(Clock.Real).WithEase(_playEase);

    public override TweenRun Back() => Moved.SlideTo(axis, Start, _backDuration).On(Clock.Real).WithEase(_backEase);

    public override void ForcePlay() => Jump(End);

    public override void ForceBack() => Jump(Start);

    /// <summary>
    /// AnchoredPosition is replaced as a whole, so "with" carries the other coordinate over.
    /// </summary>
    void Jump(float to) => Moved.AnchoredPosition = axis == Axis.X ? Moved.AnchoredPosition with { X = to } : Moved.AnchoredPosition with { Y = to };
}

public sealed class DoMoveXAnimation() : DoMoveAlong(Axis.X)
{
    [Setting("Canvas units from its anchor.")] float _startPosX;
    [Setting("Canvas units from its anchor.")] float _endPosX;

    protected override float Start => _startPosX;

    protected override float End => _endPosX;
}

/// <summary>
/// The vertical twin of DoMoveXAnimation; both only pass their axis and their two ends to the base
/// class.
/// </summary>
public sealed class DoMoveYAnimation() : DoMoveAlong(Axis.Y)
{
    [Setting("Canvas units from its anchor.")] float _startPosY;
    [Setting("Canvas units from its anchor.")] float _endPosY;

    protected override float Start => _startPosY;

    protected override float End => _endPosY;
}
