using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base.Widgets;

/// <summary>Counts down to a moment with a bar that fills and the time that is left.</summary>
public sealed class TimeFiller : Component
{
    /// <summary>Shares of the bar: it always shows that something runs.</summary>
    const float LeastFill = 0.02f;

    /// <summary>Seconds, as long as one tick.</summary>
    const float FillTime = 1;

    [Setting("Shows the time that is left.")] bool _isShowText = true;
    [Setting] RangeWidget _slider = null!;
    [Setting] TextWidget? _timeText;

    /// <summary>It always ticks by seconds.</summary>
    readonly AutoCountdownTimer _timer = new(999, 99999, 9999999);

    Action? _completeAction;
    float _totalTime = 1;

    /// <param name="totalTime">Seconds that fill the bar.</param>
    public void Setup(float totalTime, Action? completeAction)
    {
        _totalTime = Math.Max(1, totalTime);
        _completeAction = completeAction;
        Object.Show();
    }

    /// <param name="timeStamp">Of the game clock. One that has passed completes at once.</param>
    public void StartCountDown(long timeStamp)
    {
        _timer.Dispose();
        long left = timeStamp - TimeUtils.GetCurrentTimestampInSeconds();
        UpdateTimeRemain(left);
        if (left < 1) return;
        Stand(1 - left / _totalTime);
        _timer.StartCountDownFromTimestamp(timeStamp, UpdateTimeRemain);
    }

    /// <summary>Shows a share at once.</summary>
    public void ForceUpdate(float percent) => Stand(percent);

    /// <summary>Moves the bar; what has not begun or is over hides it.</summary>
    public void UpdateFill(float percent)
    {
        bool isRunning = percent is >= 0 and < 1;
        Object.SetActive(isRunning);
        if (isRunning) _slider.ValueTo(Math.Max(LeastFill, percent), FillTime).WithEase(Ease.Linear).On(Clock.Real);
    }

    public void UpdateTimeRemain(long seconds)
    {
        long left = (long)Math.Clamp(seconds, 0, _totalTime);
        UpdateFill(1 - left / _totalTime);
        if (left < 1)
        {
            _timer.Dispose();
            _completeAction?.Invoke();
            return;
        }
        if (_isShowText) _timeText?.Text = Write(TimeSpan.FromSeconds(left));
    }

    protected override void OnDisabled() => _timer.Dispose();

    static string Write(TimeSpan left) => left.Days > 0 ? $"{left:dd'd 'hh'h'}" : $"{left:hh' : 'mm' : 'ss}";

    void Stand(float percent)
    {
        World.Tweens.KillAll(_slider);
        _slider.Value = Math.Max(LeastFill, percent);
    }
}
