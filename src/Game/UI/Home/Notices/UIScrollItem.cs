/*
 * Shows a single notice and slides it on request. SetUpMovement has to come before Move, which
 * uses the axis, duration and easing stored there. SetContent fills the texts and, for a title
 * without a term, starts a countdown that rewrites the title through ShowLeft. The first position
 * read is kept as the origin, to which Reset returns.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

/// <summary>One of the two places of the notice line that take turns.</summary>
public sealed class UIScrollItem : Component
{
    const string Over = "00:00:00";

    [Setting] TextWidget title;
    [Setting] TextWidget? secondText;

    readonly AutoCountdownTimer _disposableTimer = new(int.MaxValue, int.MaxValue, int.MaxValue);
    Vector2? _originPosition;
    Easing _ease = Ease.Linear;
    ScrollType _type;
    float _duration;
    string? _endTerm;

    public UIRect ThisTrans => (UIRect)Transform;

    /// <summary>Where it stands in the content.</summary>
    public Vector2 GetOriginPosition() => _originPosition ??= ThisTrans.AnchoredPosition;

    public void SetContent(in UIScrollData data)
    {
        // Set before the countdown starts, because ShowLeft reads it at once when the time is
        // already over.
        _endTerm = data.EndTerm;
        // A countdown left from the previous notice would go on writing over the new title.
        _disposableTimer.Dispose();
        if (!string.IsNullOrEmpty(data.TitleTerm)) title.Text = Translate(data.TitleTerm);
        else if (data.Timestamp > 0) CountDown(data.Timestamp);
        title.Object.SetActive(!string.IsNullOrEmpty(data.TitleTerm) || data.Timestamp > 0);
        if (secondText is null) return;
        secondText.Object.SetActive(!string.IsNullOrEmpty(data.SecondTerm));
        secondText.Text = Translate(data.SecondTerm);
    }

    public void SetUpMovement(ScrollType type, float duration, Easing ease) => (_type, _duration, _ease) = (type, duration, ease);

    public void Reset()
    {
        ThisTrans.KillTweens();
        ThisTrans.AnchoredPosition = GetOriginPosition();
    }

    public void SetPosition(Vector2 at) => ThisTrans.AnchoredPosition = at;

    /// <summary>Along its axes, then runs the action.</summary>
    public void Move(Vector2 to, Action? action)
    {
        var move = _type switch
        {
            ScrollType.XAxis => ThisTrans.SlideTo(Axis.X, to.X, _duration),
            ScrollType.YAxis => ThisTrans.SlideTo(Axis.Y, to.Y, _duration),
            _ => ThisTrans.SlideTo(to, _duration),
        };
        // Real time, like the waits in UIScrollManager.Scroll, so that slide and routine keep the
        // same pace.
        move.On(Clock.Real).WithEase(_ease);
        if (action is not null) move.OnComplete(action);
    }

    /// <summary>
    /// Reads the place before a slide can shift it; GetOriginPosition keeps this first value.
    /// </summary>
    protected override void OnCreated() => GetOriginPosition();

    protected override void OnDestroyed() => _disposableTimer.Dispose();

    void CountDown(long timestamp)
    {
        // An end of 1000 at time 940 leaves 60 and shows 00:01:00; at 1000 or later the end text
        // appears and no timer starts.
        long left = timestamp - TimeUtils.GetCurrentTimestampInSeconds();
        ShowLeft(left);
        if (left > 0) _disposableTimer.StartCountDownFromTimestamp(timestamp, ShowLeft);
    }

    void ShowLeft(long seconds) =>
        title.Text = seconds > 0 ? $"{TimeSpan.FromSeconds(seconds):hh':'mm':'ss}" : string.IsNullOrEmpty(_endTerm) ? Over : Translate(_endTerm);

    /// <param name="text">A term, or plain text.</param>
    string Translate(string? text) => text is not null && World.Texts.Has(text) ? LocalizationManager.GetTranslation(text) : text ?? "";
}
