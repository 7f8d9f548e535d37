namespace Drellix.Game.UI.Shop;

/// <summary>Turns its label into a countdown to a moment of the game clock. It ends when it is hidden.</summary>
public sealed class TextTimeCountDown : Component
{
    /// <summary>It always ticks by seconds.</summary>
    readonly AutoCountdownTimer _timer = new(999, 99999, 9999999);

    long _completeTimestamp;
    string _statusText = "";
    Action? _completeAction;

    TextWidget TimeTMP => field ??= Get<TextWidget>()!;

    /// <param name="termStatusShowing">A text around the time, which goes to its {0}; without one the time stands alone.</param>
    public void Setup(long completeTimestamp, string termStatusShowing, Action? completeAction)
    {
        _completeTimestamp = completeTimestamp;
        _statusText = termStatusShowing;
        _completeAction = completeAction;
    }

    public void StartCountDown()
    {
        StopCountDown();
        long left = _completeTimestamp - TimeUtils.GetCurrentTimestampInSeconds();
        if (left >= 1) _timer.StartCountDownFromTimestamp(_completeTimestamp, UpdateTimeLeft);
        UpdateTimeLeft(left);
    }

    public void StopCountDown() => _timer.Dispose();

    public void SetTextTimeLeft(string text) => TimeTMP.Text = text;

    /// <param name="timeLeft">Seconds.</param>
    public void UpdateTimeLeft(long timeLeft)
    {
        if (timeLeft < 1)
        {
            StopCountDown();
            _completeAction?.Invoke();
            return;
        }
        string time = TimeUtils.GetTimeLeftText(timeLeft);
        SetTextTimeLeft(_statusText.Contains("{0}") ? string.Format(_statusText, time) : time);
    }

    protected override void OnDisabled() => StopCountDown();
}
