using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Lets a text that has too little room run through its window, again and again. It begins anew with each new text.</summary>
public sealed class ScrollingTMP : Component
{
    /// <summary>Canvas units a second for each step of speed.</summary>
    const float SpeedStep = 100;

    [Setting("The text.")] Label _text;
    [Setting("Steps of 100 canvas units a second.")] float _scrollSpeed = 4;
    [Setting("Seconds that it rests at both ends together.")] float _timeStop = 2;
    [Setting("Runs upwards; else to the left.")] bool _isVertical;
    [Setting("The window. Left out, the one on its own node.")] Scroll? _scrollRect;

    public bool isRunning { get; private set; }

    Scroll Scroll => _scrollRect ??= Get<Scroll>()!;

    /// <summary>Leaves the text where it is.</summary>
    public void Stop()
    {
        isRunning = false;
        StopRoutines();
        Scroll.StopMoving();
    }

    protected override void OnCreated() => _text.TextChanged += Restart;

    protected override void OnEnabled() => Restart();

    protected override void OnDisabled() => Stop();

    protected override void OnDestroyed() => _text.TextChanged -= Restart;

    void Restart()
    {
        if (!IsOn) return;
        Stop();
        isRunning = true;
        StartRoutine(Run());
    }

    IEnumerator<Wait> Run()
    {
        // The new text has its size once it was laid out.
        yield return Wait.NextFrame;
        Scroll.Offset = default;
        var (text, room) = (_text.TextSize, Scroll.Viewport.Size);
        float length = _isVertical ? text.Y : text.X;
        isRunning = length > (_isVertical ? room.Y : room.X);
        while (isRunning)
        {
            Scroll.Offset = default;
            yield return Wait.RealSeconds(_timeStop / 2);
            yield return Wait.For(Scroll.MoveTo(Scroll.Range, length / (_scrollSpeed * SpeedStep), Ease.Linear));
            yield return Wait.RealSeconds(_timeStop / 2);
        }
    }
}
