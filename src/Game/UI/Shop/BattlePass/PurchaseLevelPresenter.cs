/*
 * Lets the player choose a number of levels with a slider and buys them through LevelPurchase.
 * Each change of the slider runs OnUpdateSlider, which redraws the target level, the rewards and
 * the price. UpdatePrice also decides whether the confirm button buys or explains that the
 * resource is short. After a purchase the popup closes and a signal makes BattlePassPresenter
 * rebuild its track.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Sells any number of levels of the battle pass.</summary>
[PopupInfo("PurchaseLevel", isCloseWhenTapOutside: true)]
public sealed class PurchaseLevelPresenter(
    SignalBus signalBus, UserRecordManager player, LevelPurchase levels, Till till, IScreenManager screenManager)
    : BasePopupPresenter<PurchaseLevelView, BattlePassModel>(signalBus)
{
    int _battlePassID;

    /// <summary>
    /// The cast drops any fraction, so the texts, the price and the purchase all work with the same
    /// whole number.
    /// </summary>
    int Count => (int)View.BuyLevelSlider.Value;

    /// <summary>
    /// Worked out on each read from the player's present level. At level 4 with a count of 3 it
    /// covers the steps from levels 4, 5 and 6.
    /// </summary>
    ResourceRecord Price => levels.GetPrice(_battlePassID, Count);

    public override void FirstLook() => View.BuyLevelSlider.Value = 1;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BuyLevelSlider.OnChange.Add(OnUpdateSlider);
        View.BonusLevelBtn.OnClick.Add(() => View.BuyLevelSlider.Value++);
        View.MinusLevelBtn.OnClick.Add(() => View.BuyLevelSlider.Value--);
        View.ConfirmBtn.SetListener(OnConfirmPurchase);
        View.CloseBtn.OnClick.Add(CloseView);
        View.CancelBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(BattlePassModel model)
    {
        _battlePassID = model.battlePassID;
        // What it shows is then no longer for sale: the next season begins at its first level, and without the pass.
        Listen<BattlePassSeasonOverSignal>(CloseView);
        (View.BuyLevelSlider.Min, View.BuyLevelSlider.Max) = (1, Math.Max(1, levels.GetLevelsLeft(_battlePassID)));
        // One is added because the record counts from 0. The range of the slider keeps at least 1
        // even when no levels are left; LevelPurchase.Buy then refuses.
        View.LevelNowTMP.Write(player.GetCurrentLevelBattlePass(_battlePassID) + 1);
        OnUpdateSlider();
    }

    void OnUpdateSlider()
    {
        // At level 4, shown as 5, buying 3 gives 4 + 3 + 1 = 8.
        int reached = player.GetCurrentLevelBattlePass(_battlePassID) + Count + 1;
        View.LevelTargetTMP.Write(reached);
        View.LevelReachingTMP.Text = View.World.Texts.Format("purchase_level_des_x", $"<color=gold>{reached}</color>");
        View.BoxLevelReachingTMP.Write(Count, "+");
        View.RewardsScrollList.LoadData([.. levels.GetRewards(_battlePassID, Count).Select(record => new ScrollResourceData { record = record })]);
        // Has to follow LoadData, since the width is worked out from the rows just loaded.
        View.CentreRewards();
        UpdatePrice();
    }

    void UpdatePrice()
    {
        bool isEnough = player.IsEnoughResource(Price);
        View.PriceTMP.Write(Price.Amount);
        if (isEnough) View.ConfirmBtn.SetBtnActive();
        else View.ConfirmBtn.SetBtnChangeFunction(OnNotEnoughResource);
    }

    void OnConfirmPurchase()
    {
        // On refusal nothing was paid or gained, and the popup stays open. On success the
        // experience is already on the record before the signal below is fired, so its listeners
        // read the new level.
        if (!levels.Buy(_battlePassID, Count)) return;
        AudioManager.Play2DSfx("ui_buy_coin");
        CloseView();
        SignalBus.Fire<ScrollToCurrentLevelBattlePassSignal>();
    }

    /// <summary>
    /// The callback closes this popup and also the battle pass behind it.
    /// </summary>
    void OnNotEnoughResource() => till.ShowNotEnough(Price, () =>
    {
        CloseView();
        screenManager.CloseScreen<BattlePassPresenter>();
    });
}

public sealed class PurchaseLevelView : BaseView
{
    float _roomForRewards;

    [Setting] public AdvanceListScrollView RewardsScrollList { get; private set; }

    [Setting] public TextWidget LevelNowTMP { get; private set; }

    [Setting] public TextWidget LevelTargetTMP { get; private set; }

    [Setting] public TextWidget LevelReachingTMP { get; private set; }

    [Setting] public TextWidget BoxLevelReachingTMP { get; private set; }

    [Setting] public TextWidget PriceTMP { get; private set; }

    [Setting] public Slider BuyLevelSlider { get; private set; }

    [Setting] public Button MinusLevelBtn { get; private set; }

    [Setting] public Button BonusLevelBtn { get; private set; }

    [Setting] public CustomButton ConfirmBtn { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting] public Button CancelBtn { get; private set; }

    /// <summary>Few rewards stand in the middle: the list is no wider than they are.</summary>
    public void CentreRewards()
    {
        var list = RewardsScrollList.Object.Get<RecyclingList>()!;
        // The full width is kept before the first narrowing; otherwise a short list would limit
        // the longer ones after it.
        if (_roomForRewards == 0) _roomForRewards = list.Rect.Width;
        // The place where one more item would start, less one gap, is the length of the content.
        // Three items of 100 with gaps of 10 give 330 - 10 = 320, and longer content stops at the
        // kept width.
        list.Rect.Width = MathF.Min(_roomForRewards, list.StartOf(list.Count) - list.Gap);
    }
}
