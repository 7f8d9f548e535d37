/*
 * Offers the battle pass in two versions, the plain one and one with additional levels, and plays
 * a short entrance when first shown. ShowSeason fills texts, countdown and buttons, and runs again
 * when the day changes. Purchase hands the offer to the store and waits for its success event.
 * OnPurchaseSuccess then closes the popup and fires the signal on which BattlePassPresenter
 * redraws its track.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>Offers the pass of the season, alone or with some levels.</summary>
[PopupInfo("PurchaseBattlePass", isCloseWhenTapOutside: true)]
public sealed class PurchaseBattlePassPresenter(SignalBus signalBus, PlayerBattlePassBlueprint passes, PassSeason season, IAPManager store)
    : BasePopupPresenter<PurchaseBattlePassView, BattlePassModel>(signalBus)
{
    /// <summary>Canvas units from which the tickets drop.</summary>
    const float DropHeight = 500;

    /// <summary>Seconds.</summary>
    const float DropTime = 0.5f, FadeTime = 0.3f, BadgeTime = 0.4f;

    /// <summary>Size from which the badge comes down.</summary>
    const float BadgeScale = 1.5f;

    TweenRun _showing;

    public override void FirstLook() => DoShowing();

    public override void CloseView()
    {
        // Brings the entrance to its end, so that tickets and badge are left in their resting
        // state and not halfway.
        _showing.Complete();
        base.CloseView();
    }

    public override void Dispose()
    {
        // Otherwise the store would keep a reference to this presenter and go on calling it after
        // its end.
        store.OnPurchaseSuccess -= OnPurchaseSuccess;
        base.Dispose();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.PurchasePremiumBtn.OnClick.Add(() => Purchase(OfferKind.BattlePass));
        View.PurchaseSuperPremiumBtn.OnClick.Add(() => Purchase(OfferKind.BattlePassSuper));
        View.CloseBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(BattlePassModel model)
    {
        Listen<DayChangedSignal>(ShowSeason);
        ShowSeason();
    }

    /// <summary>Midnight may have brought the next one.</summary>
    void ShowSeason()
    {
        // Read anew on each call, because the pass may be another one after midnight.
        var model = Model!;
        int levels = passes[model.battlePassID].AdditionalLevels;
        View.AdditionalText.Text = View.World.Texts.Format("battle_pass_additional_level", levels);
        View.DiamondBonusText.Write(levels, "+");
        season.CountDown(model.battlePassID, View.TimeLeftCountDown);
        // Each button follows its own offer, so one version can be closed while the other is still
        // sold.
        View.PurchasePremiumBtn.IsOff = !store.IsOnOffer(new Offer(OfferKind.BattlePass));
        View.PurchaseSuperPremiumBtn.IsOff = !store.IsOnOffer(new Offer(OfferKind.BattlePassSuper));
    }

    /// <summary>The tickets drop in one after the other, then the badge.</summary>
    void DoShowing()
    {
        // Must come before the positions are read: they serve as the targets of the drop, and a
        // ticket still in the air would give a wrong one.
        _showing.Complete();
        var badge = View.DiamondBonusText.Rect;
        float premium = View.PremiumTicket.AnchoredPosition.Y, diamond = View.DiamondTicket.AnchoredPosition.Y;
        // Hidden until both tickets have landed; the Call step shows it just before it shrinks
        // from 1.5 to its normal size. The appended steps take 0.5 + 0.5 + 0.4 = 1.4 seconds, and
        // the joined texts fade in beside the second drop.
        badge.Object.Hide();
        _showing = View.World.Tweens.Sequence(View).On(Clock.Real)
            .Append(Drop(View.PremiumTicket, premium))
            .Append(Drop(View.DiamondTicket, diamond))
            .Join(Appear(View.PremiumDesText)).Join(Appear(View.DiamondDesText))
            .Call(badge.Object.Show)
            .Append(badge.ScaleTo(1, BadgeTime).From(BadgeScale).WithEase(Ease.OutBack));
    }

    /// <summary>
    /// The ticket ends where it stood: one resting at 100 starts at 600.
    /// </summary>
    static TweenRun Drop(UIRect ticket, float to) => ticket.SlideTo(Axis.Y, to, DropTime).From(to + DropHeight).WithEase(Ease.OutBack);

    static TweenRun Appear(TextWidget text) => text.Rect.FadeTo(1, FadeTime).From(0f);

    void Purchase(OfferKind kind)
    {
        // Removing a handler that is not there does nothing, so this keeps it registered once
        // however often the buttons are tapped. Registered twice, it would show two toasts.
        store.OnPurchaseSuccess -= OnPurchaseSuccess;
        store.OnPurchaseSuccess += OnPurchaseSuccess;
        store.Take(new Offer(kind));
    }

    void OnPurchaseSuccess()
    {
        const float RiseTime = 0.4f, ReadingTime = 1;
        var toasts = ToastManager.Instance;
        toasts.ShowToast(ScriptLocalization.purchase_bp_successfully, toasts.MessageColor, RiseTime, ReadingTime);
        CloseView();
        SignalBus.Fire<ScrollToCurrentLevelBattlePassSignal>();
        AudioManager.Play2DSfx("ui_buy_coin");
    }
}

public sealed class PurchaseBattlePassView : BaseView
{
    [Setting] public TextTimeCountDown TimeLeftCountDown { get; private set; }

    [Setting] public Button PurchasePremiumBtn { get; private set; }

    [Setting] public Button PurchaseSuperPremiumBtn { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting] public UIRect PremiumTicket { get; private set; }

    [Setting] public UIRect DiamondTicket { get; private set; }

    [Setting] public TextWidget PremiumDesText { get; private set; }

    [Setting] public TextWidget DiamondDesText { get; private set; }

    [Setting("Badge with the levels that come along.")] public TextWidget DiamondBonusText { get; private set; }

    [Setting] public TextWidget AdditionalText { get; private set; }
}
