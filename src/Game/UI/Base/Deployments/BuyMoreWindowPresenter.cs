/*
 * Sells an extra deployment for a price or for watched ads. Both ways end in Complete, which uses
 * up one of the day's purchases, closes the window and calls back whoever opened it. The count of
 * watched ads lives in the basement records, not in the window, so it outlasts closing. Each path
 * checks the purchases left again before it changes anything.
 */
using System.Globalization;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Sells one more deployment for today, at once or for some ads. Ads that were watched earlier count.</summary>
[PopupInfo("BuyMoreWindow", isCloseWhenTapOutside: true)]
public sealed class BuyMoreWindowPresenter(
    SignalBus signalBus, UserRecordManager player, BasementRecordManager basement, Till till)
    : BasePopupPresenter<BuyMoreWindowView, BuyMoreWindowModel>(signalBus)
{
    const string Where = "buy_times_dpl";

    BuyMoreWindowModel Offer => Model!;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.WatchAdBtn.SetListener(WatchAd);
        View.BuyBtn.SetListener(BuyImmediately);
        View.CloseBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(BuyMoreWindowModel model)
    {
        // A new day brings a deployment by itself.
        Listen<DayChangedSignal>(CloseView);
        int left = basement.GetTimesCanBuyLeft();
        bool canBuy = left > 0;
        if (canBuy)
        {
            View.WatchAdBtn.SetBtnActive();
            View.BuyBtn.SetBtnActive();
            // The buy button stays active when the player can't pay, but a tap then leads to the
            // shortage message instead of the purchase.
            if (!player.IsEnoughResource(model.RequireResource)) View.BuyBtn.SetBtnChangeFunction(ShowNotEnoughResource);
        }
        else
        {
            View.WatchAdBtn.SetBtnDeActive();
            View.BuyBtn.SetBtnDeActive();
        }
        View.AdProgressText.Object.SetActive(canBuy);
        View.AdProgressText.Text = $"{basement.GetAdWatched()}/{model.adRequire}";
        View.PriceText.Write(model.RequireResource.Amount);
        View.TimesLeftText.Text = string.Format(CultureInfo.InvariantCulture, ScriptLocalization.time_charge_x, left);
    }

    void WatchAd()
    {
        // CountAd is passed as the reward callback, so a tap alone counts nothing.
        if (!AdsManager.Instance.IsAdReady) ToastManager.Warn(ScriptLocalization.no_ads_available);
        else AdsManager.Instance.ShowRewardedAd(CountAd, null, player.GetMaxPassedLevel(), LevelDifficulty.Easy, Where);
    }

    void CountAd()
    {
        // Time passes while the ad plays, so the purchases left are checked again and the ad isn't
        // counted if none remain.
        if (basement.GetTimesCanBuyLeft() < 1) return;
        basement.UpdateAdWatched(basement.GetAdWatched() + 1);
        // With 2 ads required, the first raises the count to 1 and only refreshes the window; the
        // second reaches 2, sets the count back to 0 and completes the purchase.
        if (basement.GetAdWatched() < Offer.adRequire)
        {
            // The day may have ended behind the ad, and the window with it.
            if (ScreenStatus == ScreenStatus.Opened) BindData(Offer);
            return;
        }
        basement.UpdateAdWatched(0);
        Complete();
    }

    void BuyImmediately()
    {
        // Keeps a tap on a window that is no longer open from spending anything.
        if (ScreenStatus != ScreenStatus.Opened || basement.GetTimesCanBuyLeft() < 1) return;
        // Complete runs only if the till reports success; a shortage goes to
        // ShowNotEnoughResource.
        if (till.Buy([Offer.RequireResource], Where, notEnough: ShowNotEnoughResource)) Complete();
    }

    void Complete()
    {
        // Taken off before the callback, so the caller's reload already sees the new number.
        basement.MinusTimeCanBuy(1);
        AudioManager.Play2DSfx("ui_buy_coin");
        CloseView();
        // Comes after closing, so that the screen below refreshes without this window on top. The
        // callback grants the turn; this class only takes the purchase away.
        Offer.callbackFunction?.Invoke();
    }

    void ShowNotEnoughResource()
    {
        // Closes first, so the shortage message doesn't open over this window.
        CloseView();
        till.ShowNotEnough(Offer.RequireResource);
    }
}

/// <summary>What one more deployment costs, and who wants it.</summary>
public sealed class BuyMoreWindowModel : IScreenModel
{
    /// <summary>Ads to watch in place of the price.</summary>
    public int adRequire;

    public ResourceRecord RequireResource;
    public Action? callbackFunction;
}

public sealed class BuyMoreWindowView : BaseView
{
    [Setting] public CustomButton WatchAdBtn { get; private set; }
    [Setting] public CustomButton BuyBtn { get; private set; }
    [Setting] public Button CloseBtn { get; private set; }
    [Setting("Ads that were watched of those that it takes.")] public TextWidget AdProgressText { get; private set; }
    [Setting] public TextWidget PriceText { get; private set; }
    [Setting("How often it can still be bought today.")] public TextWidget TimesLeftText { get; private set; }
}
