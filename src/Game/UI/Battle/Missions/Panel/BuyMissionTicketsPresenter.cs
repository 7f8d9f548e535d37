/*
 * Offers tickets for one mission, for cash or for an ad. BindData fixes the mission and the price,
 * which the later clicks use. Both ways of paying first add their ticket and then meet in Finish,
 * which saves and lets the base class confirm. A player short of cash is led to the popup and from
 * there to the shop.
 */
using System.Globalization;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Battle;

/// <summary>Sells further trips into a mission, and gives one a day for an ad.</summary>
[PopupInfo("BuyMissionTickets", isCloseWhenTapOutside: true)]
public sealed class BuyMissionTicketsPresenter(
    SignalBus signalBus, IScreenManager screenManager, UserRecordManager userRecordManager, MissionBlueprint missions,
    NotEnoughPopupManager notEnoughPopupManager, Till till)
    : ConfirmWindowBasePresenter<BuyMissionTicketsView, BuyTicketModel>(signalBus)
{
    const string Where = "buy_tickets";

    int _missionID, _price;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.AdsButton.OnClick.Add(OnClick_Ads);
    }

    protected override void BindData(BuyTicketModel model)
    {
        _missionID = model.missionID;
        // Kept in a field so that the price shown is also the one charged.
        _price = userRecordManager.GetCashToBuyMissionTickets(_missionID);
        int tickets = missions[_missionID].AmountTicketPerPurchase;
        View.TMPText.Text = string.Format(CultureInfo.InvariantCulture, ScriptLocalization.recharge_ticket_x, tickets, _price);
        View.TMPPrice.Text = $"<sprite=2> {_price}";
        base.BindData(model);
        // The ad button is hidden once today's ad ticket has been received.
        View.AdsButton.Object.SetActive(!userRecordManager.GetMissionTicketWithAdsToday(_missionID));
        // A new day brings tickets by itself.
        Listen<DayChangedSignal>(OnClick_No);
    }

    /// <summary>Who cannot pay has bought nothing. What leads him to the shop stays open.</summary>
    protected override void OnClick_Yes()
    {
        var price = new ResourceRecord(ResourceType.Cash, 0, _price);
        // Nothing is added when the purchase fails; the till is given LeadToShop for a player who
        // has too little.
        if (!till.Buy([price], Where, notEnough: LeadToShop)) return;
        userRecordManager.AddMissionTicketWithCash(_missionID);
        Finish();

        void LeadToShop()
        {
            // This window is closed before the popup opens, and the shop opens only if the popup
            // calls back.
            OnClick_No();
            notEnoughPopupManager.ShowPopup(price, () => GoToShop().Forget(this));
        }
    }

    /// <summary>Only an open shop hears what is wanted.</summary>
    async Task GoToShop()
    {
        if (await screenManager.OpenScreen<ScreenShopPresenter>() is not null) SignalBus.Fire(new NotEnoughMoneySignal { currency = Currency.Cash });
    }

    void OnClick_Ads()
    {
        // The ticket is given in the callback, not when the ad starts.
        if (!AdsManager.Instance.IsAdReady) ToastManager.Warn(ScriptLocalization.no_ads_available);
        else AdsManager.Instance.ShowRewardedAd(ReceiveTicket, null, userRecordManager.GetMaxPassedLevel(), LevelDifficulty.Easy, Where);
    }

    void ReceiveTicket()
    {
        userRecordManager.AddMissionTicketWithAds(_missionID);
        Finish();
    }

    void Finish()
    {
        AudioManager.Play2DSfx("ui_buy_coin");
        userRecordManager.Save();
        // Calls the base version on purpose of order: the override above would charge the price
        // again, and the save has to come before the confirmation.
        base.OnClick_Yes();
    }
}

public sealed class BuyMissionTicketsView : ConfirmWindowBaseView
{
    [Setting] public Label TMPPrice { get; private set; }
    [Setting] public Label TMPText { get; private set; }
    [Setting] public Button AdsButton { get; private set; }
}

public sealed class BuyTicketModel : ConfirmWindowBaseModel
{
    public int missionID;
}
