/*
 * Offers refills while the day's limit lasts. Both buttons check what is left; then the cash path
 * pays through Till and the ad path waits for its reward. Either ends in ActualRefill, which gives
 * the energy, counts the refill, saves and redraws.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Sells energy for cash, dearer with each time, or for an ad; both count against the limit of the day.</summary>
[PopupInfo("RefillGas", isCloseWhenTapOutside: true)]
public sealed class RefillGasPresenter(SignalBus signalBus, UserRecordManager userRecordManager, EnergyRefillBlueprint energyRefillBlueprint, Till till)
    : BasePopupPresenter<RefillGasView>(signalBus)
{
    const string Where = "refill_energy", WhereAd = "refill_energy_ad";

    int Left => userRecordManager.GetEnergyBuyTimesLeft();

    /// <summary>
    /// Follows from the refills left, so it is worked out anew at each use and can change as soon
    /// as one is counted.
    /// </summary>
    int Price => energyRefillBlueprint.GetCashPrice(Left);

    public override void BindData()
    {
        View.TMPAmountClaim.Write(energyRefillBlueprint.GetAmount());
        // A new day can change the count and the price while the popup is open.
        Listen<DayChangedSignal>(RefreshView);
        RefreshView();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBack.OnClick.Add(CloseView);
        View.BtnCash.OnClick.Add(PurchaseWithCash);
        View.BtnAds.OnClick.Add(PurchaseWithAds);
    }

    void RefreshView()
    {
        View.TxtCash.Write(Price);
        View.TMPDailyLimit.Text = View.World.Texts.Format("daily_limit_x", Left);
        View.TMPDailyLimit.Colour = Left > 0 ? null : View.NoneLeft;
        View.BtnCash.IsOff = View.BtnAds.IsOff = Left < 1;
    }

    void PurchaseWithCash()
    {
        if (Left < 1)
        {
            ToastManager.Warn(ScriptLocalization.energy_limit_today);
            return;
        }
        var price = new ResourceRecord(ResourceType.Cash, 0, Price);
        // Till takes the cash before Buy returns true, and only then comes the energy. False can
        // also mean a tap that Till does not count; that one passes without a toast.
        if (till.Buy([price], Where, notEnough: static () => ToastManager.Warn(ScriptLocalization.not_enough_cash))) ActualRefill(Where);
    }

    void PurchaseWithAds()
    {
        if (Left < 1) ToastManager.Warn(ScriptLocalization.energy_limit_today);
        else if (!AdsManager.Instance.IsAdReady) ToastManager.Warn(ScriptLocalization.no_ads_available);
        else AdsManager.Instance.ShowRewardedAd(() => ActualRefill(WhereAd), null, userRecordManager.GetMaxPassedLevel(), LevelDifficulty.Easy, WhereAd);
    }

    void ActualRefill(string details)
    {
        int amount = energyRefillBlueprint.GetAmount();
        userRecordManager.AddEnergy(amount, Where, details);
        // Comes before Save and RefreshView, so that the record and the price on the button
        // include this refill.
        userRecordManager.IncreaseEnergyBoughtTimes();
        userRecordManager.SetLastBoughtEnergyTimestamp(TimeUtils.GetCurrentTimestampInSeconds());
        userRecordManager.Save();
        RefreshView();
        ToastManager.Say($"+{amount} <sprite=0>");
        if (FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(Currency.Energy, View.GasIcon.Rect.Position);
    }
}
