namespace Drellix.Game.UI.Shop;

/// <summary>In place of the price of a package that is sold out it tells when there is more.</summary>
public sealed class RestockTimer : Component
{
    [Setting("Says when there is more.")] TextWidget _resetTMP;
    [Setting("Shown while the package can be had.")] UIRect _priceObj;

    [Inject] readonly SpecialIAPHandler _specialIAPHandler;

    readonly AutoCountdownTimer _countdown = new(int.MaxValue, int.MaxValue, int.MaxValue);

    Action? _restocked;

    /// <param name="package">Its id.</param>
    /// <param name="restocked">Called when there is more.</param>
    public void Show(int package, bool canBuy, Action restocked)
    {
        _restocked = restocked;
        _countdown.Dispose();
        _priceObj.Object.SetActive(canBuy);
        _resetTMP.Object.SetActive(!canBuy);
        if (canBuy || _specialIAPHandler.GetGapTimeOfRepeatablePack(package) is not (> 0 and var left)) return;
        SetTime(left);
        _countdown.StartCountDownFromTimestamp(TimeUtils.GetCurrentTimestampInSeconds() + left, OnUpdateCountdown);
    }

    protected override void OnDestroyed() => _countdown.Dispose();

    void SetTime(long seconds) => _resetTMP.Text = World.Texts.Format("reset_in_x", TimeUtils.GetTimeLeftText(seconds));

    void OnUpdateCountdown(long left)
    {
        if (left > 0) SetTime(left);
        else _restocked?.Invoke();
    }
}
