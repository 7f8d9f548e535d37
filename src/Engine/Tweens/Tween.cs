/*
 * Lets content describe a tween on an object and runs it when the object appears or when Play is
 * called. Play first undoes the former run, then reads the object's value, works out start and end
 * from it and starts a run in the world's Tweens. The value read is kept in _rest and the expected
 * last value in _end; PutBack needs both, with _run, to decide whether it may restore the object.
 */
namespace Drellix.Engine.Tweens;

/// <summary>
/// The order is that of _properties, which is indexed by these values; change both together.
/// </summary>
public enum TweenedPart { At, Turn, Scale, Size, Alpha, Colour, Fill }

public enum TweenStart
{
    /// <summary>Only when it is told to.</summary>
    Call,

    /// <summary>Whenever its object appears.</summary>
    Show,
}

/// <summary>A tween written in content. What appears again starts from the same state again.</summary>
[Several]
public sealed class Tween : Component
{
    /// <summary>
    /// One entry for each TweenedPart, in the same order. They are static and hold no object, so
    /// all tweens share them.
    /// </summary>
    static readonly TweenProperty[] _properties =
    [
        new TweenProperty<Transform, Vector3>(
            static at => at is UIRect rect ? rect.AnchoredPosition.At(0) : at.LocalPosition,
            static (at, value) =>
            {
                if (at is UIRect rect) rect.AnchoredPosition = value.Flat();
                else at.LocalPosition = value;
            }),
        new TweenProperty<Transform, Vector3>(static at => at.LocalEuler, static (at, value) => at.LocalEuler = value),
        new TweenProperty<Transform, Vector3>(static at => at.LocalScale, static (at, value) => at.LocalScale = value),
        new TweenProperty<Transform, Vector2>(static at => at is UIRect rect ? rect.SizeDelta : default, static (at, value) => ((UIRect)at).SizeDelta = value),
        new TweenProperty<Transform, float>(static at => Tinting.Get(at).A, static (at, value) => Tinting.Set(at, Tinting.Get(at).WithAlpha(value))),
        new TweenProperty<Transform, Colour>(Tinting.Get, Tinting.Set),
        new TweenProperty<Transform, float>(
            static at => at.Object.Get<Image>()?.Shown ?? at.Object.Get<Visual>()?.Material.Health ?? 1,
            static (at, value) =>
            {
                // An image goes before a visual, as in the reader. With neither, reading gives 1
                // and writing does nothing.
                if (at.Object.Get<Image>() is { } image) image.Shown = value;
                else if (at.Object.Get<Visual>() is { } visual) visual.Material.Health = value;
            }),
    ];

    [Setting("at, turn, scale, size, alpha, colour or fill")] TweenedPart _set;

    [Setting("Value at the start; left out, that of the object")] TweenAmount? _from;

    [Setting("Value at the end; left out, that of the object")] TweenAmount? _to;

    /// <summary>
    /// Goes before _to, and is added to the start value, which is _from where that is given.
    /// </summary>
    [Setting("What is added to the object's value")] TweenAmount? _by;

    [Setting("Seconds")] float _time = 0.3f;

    [Setting("Seconds until it begins")] float _delay;

    [Setting("Such as out-quad, or a curve")] Easing _ease = Ease.OutQuad;

    /// <summary>
    /// Counts single legs, so there and back again with _back takes 2.
    /// </summary>
    [Setting("How often it runs; -1 goes on for ever")] int _loops = 1;

    [Setting("Every second time it runs back")] bool _back;

    [Setting("\"show\" runs it whenever the object appears; else it waits for Play")] TweenStart _play;

    [Setting("Real goes on while the game stands still. Left out: real on the canvas, scaled in the world.")] Clock? _clock;

    [Setting("What happens when it is over")] Calls? _onEnd;

    /// <summary>Made once, for numbers of damage play their tweens all the time.</summary>
    Action? _callBack;

    TweenRun _run;
    /// <summary>
    /// The value from before the last run; null when there is nothing to put back.
    /// </summary>
    TweenValue? _rest;
    TweenValue _end;

    TweenProperty Property => _properties[(int)_set];

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        // Must come before the read: played again while fading from 1 to 0, the object would
        // otherwise take a half-faded value as its own.
        PutBack();
        var rest = Property.Read(Transform);
        _rest = rest;
        var from = _from?.For(_set) ?? rest;
        var to = _by is { } by ? from + by.For(_set) : _to?.For(_set) ?? rest;
        // An even number of legs to and fro ends where it began: 2 end at from, 3 at to. An
        // endless run has no end, but PutBack then goes by IsActive.
        _end = _back && _loops % 2 == 0 ? from : to;
        _run = World.Tweens.Start(TweenKind.To, Transform, Property, to, _time).After(_delay).WithEase(_ease)
            .Loop(_loops, _back ? LoopKind.BackAndForth : LoopKind.Restart).On(_clock ?? (Transform is UIRect ? Clock.Real : Clock.Scaled));
        // Fixes the start even when _from is left out, to the value read above.
        _run.StartAt(from);
        if (_onEnd is { IsEmpty: false } calls) _run.OnComplete(_callBack ??= calls.Run);
    }

    /// <summary>Stays as it is now.</summary>
    public void Stop() => _run.Kill();

    protected internal override void OnEnabled()
    {
        if (_play == TweenStart.Show) Play();
    }

    /// <summary>
    /// Only what plays on showing is put back and stopped here; a tween started by a call is left
    /// alone.
    /// </summary>
    protected internal override void OnDisabled()
    {
        if (_play == TweenStart.Show) PutBack();
    }

    /// <summary>Gives the object the value from before the last run, unless somebody else has changed it since.</summary>
    void PutBack()
    {
        // Asked before the kill, which would make IsActive false. A finished run counts as
        // untouched while the value is still near _end; one stopped halfway fits neither case and
        // keeps its value.
        if (_rest is { } rest && (_run.IsActive || Property.Read(Transform).IsNear(_end))) Property.Write(Transform, rest);
        _run.Kill();
        // A second call then writes nothing, so later changes by others are kept.
        _rest = null;
    }
}
