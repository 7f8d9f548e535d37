using System.Globalization;
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>Shows how much time is left, as a bar and a text. It counts while it is on, by the game's clock.</summary>
public sealed class TimeFiller : Component
{
    /// <summary>Seconds in which the bar moves on.</summary>
    const float BarTime = 1;

    /// <summary>What the bar shows at least.</summary>
    const float LeastShare = 0.02f;

    [Setting] Bar? _slider;
    [Setting] TextWidget? _timeText;
    [Setting("Fills again and again, to tell that something goes on.")] Image? _processImg;
    [Setting("Seconds in which that picture fills.")] float _timeFill = 3;
    [Setting("Seconds in which it then fades.")] float _timeFade = 0.2f;

    readonly AutoCountdownTimer _disposableTimer = new(int.MaxValue, int.MaxValue, int.MaxValue);

    Action? _completeAction;
    TweenRun _fillTween, _barTween;
    float _totalTime;
    long _timeStamp;

    /// <param name="totalTime">Seconds.</param>
    public void Setup(float totalTime, Action? completeAction)
    {
        _totalTime = totalTime;
        _completeAction = completeAction;
        _timeStamp = 0;
        _disposableTimer.Dispose();
        Object.Show();
    }

    /// <param name="timeStamp">Unix seconds at which it ends.</param>
    public void StartCountDown(long timeStamp)
    {
        _timeStamp = timeStamp;
        long left = timeStamp - TimeUtils.GetCurrentTimestampInSeconds();
        if (left > 0 && _slider is not null) _slider.Value = ShareOf(left);
        UpdateTimeRemain(left);
        if (_timeStamp > 0 && IsOn) _disposableTimer.StartCountDownFromTimestamp(timeStamp, UpdateTimeRemain);
    }

    public void UpdateTimeRemain(long seconds)
    {
        long remain = (long)Math.Min(_totalTime, Math.Max(0, seconds));
        UpdateFill(ShareOf(remain));
        if (remain < 1)
        {
            Complete();
            return;
        }
        if (_timeText is not null) _timeText.Text = TextOf(remain);
    }

    /// <param name="percent">From 0 to 1; beyond it nothing goes on, and the widget hides.</param>
    public void UpdateFill(float percent)
    {
        Object.SetActive(percent is >= 0 and < 1);
        if (!IsOn || _slider is null) return;
        _barTween.Kill();
        _barTween = _slider.ValueTo(MathF.Max(LeastShare, percent), BarTime).On(Clock.Real).WithEase(Ease.Linear);
    }

    /// <summary>Hours, minutes and seconds; from a day on, days and hours.</summary>
    public static string TextOf(long seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return time.Days > 0 ? Figures.DaysAndHours(time) : time.ToString("hh' : 'mm' : 'ss", CultureInfo.InvariantCulture);
    }

    /// <summary>Time has gone on while it was hidden.</summary>
    protected override void OnEnabled()
    {
        if (_timeStamp > 0) StartCountDown(_timeStamp);
        Shimmer();
    }

    protected override void OnDisabled()
    {
        _disposableTimer.Dispose();
        _fillTween.Kill();
    }

    float ShareOf(long left) => _totalTime > 0 ? 1 - left / _totalTime : 1;

    void Complete()
    {
        _timeStamp = 0;
        _disposableTimer.Dispose();
        var complete = _completeAction;
        _completeAction = null;
        complete?.Invoke();
    }

    void Shimmer()
    {
        if (_processImg is null || !IsOn) return;
        _processImg.Shown = 0;
        _processImg.Rect.Alpha = 1;
        _fillTween = World.Tweens.Sequence(_processImg).Append(_processImg.FillTo(1, _timeFill)).Append(_processImg.Rect.FadeTo(0, _timeFade))
            .Loop(-1).WithEase(Ease.InOutQuart).On(Clock.Real);
    }
}
