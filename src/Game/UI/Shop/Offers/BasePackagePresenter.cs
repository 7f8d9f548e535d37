using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The base of the popups that present a package: what it holds, the way to have it, and the way to have peace.</summary>
public abstract class BasePackagePresenter<TModel>(SignalBus signalBus) : BasePopupPresenter<BasePackageView, TModel>(signalBus)
    where TModel : BasePackageModel
{
    /// <summary>Seconds for which the player sees that the toggle has moved.</summary>
    const float ToggleTime = 0.5f;

    [Inject] protected readonly IScreenManager _screenManager;
    [Inject] protected readonly SpecialIAPHandler _specialIAPHandler;
    [Inject] protected readonly IAPManager _iapManager;
    [Inject] readonly GameClientTracker _tracker;

    protected abstract Offer Offer { get; }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BuyBtn.OnClick.Add(OnClick_ConfirmBtn);
        View.CloseBtn.OnClick.Add(CloseView);
        View.HideRecommendToggle.OnChange.Add(OnChooseToggle);
    }

    protected override void BindData(TModel model)
    {
        View.HideRecommendToggle.Object.SetActive(model.showToggle);
        View.HideRecommendToggle.Show(false);
        View.RewardGroup.ShowInfoReward(_iapManager.ContentsOf(Offer));
        View.RewardGroup.FirstVisual();
        // Midnight may bring it again.
        Listen<DayChangedSignal>(ShowWhetherOnOffer);
        ShowWhetherOnOffer();
        View.BuyBtn.Text = _specialIAPHandler.GetLevelsToWin(Offer.Kind) is > 0 and var level
            ? View.World.Texts.Format("unlock_slot_free", level) : ScriptLocalization.free;
    }

    protected virtual void OnClick_ConfirmBtn()
    {
        if (_iapManager.Take(Offer)) OnPurchaseSuccess();
    }

    /// <summary>The player has it.</summary>
    protected virtual void OnPurchaseSuccess() => ShowResult(_iapManager.ContentsOf(Offer));

    protected void ShowResult(ResourceRecord[] received)
    {
        Leave();
        var result = new GachaResultModel { title = ScriptLocalization.claimed_success, resourceRecords = received };
        _screenManager.OpenScreen<PackageResultPresenter, GachaResultModel>(result);
    }

    /// <summary>Shows cash, which then flies to its counter.</summary>
    /// <param name="closed">What comes after it.</param>
    protected void ShowCash(Action? closed = null)
    {
        var from = View.RectTransform.Centre.At(0);
        Leave();
        AudioManager.Play2DSfx("ui_loot_box_open");
        _screenManager.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
        {
            resource = _iapManager.ContentsOf(Offer)[0],
            callback = _ =>
            {
                if (FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(Currency.Cash, from);
                closed?.Invoke();
            },
        });
    }

    /// <summary>Whoever lists offers looks anew, and nothing else opens by itself now.</summary>
    protected void Leave()
    {
        // After a battle there is nobody who lists offers.
        if (SignalBus.IsDeclared<RefreshPackage>()) SignalBus.Fire<RefreshPackage>();
        _tracker.ClearLaterScreens();
        CloseView();
    }

    void ShowWhetherOnOffer() => View.BuyBtn.IsOff = !_iapManager.IsOnOffer(Offer);

    void OnChooseToggle()
    {
        bool isHidden = View.HideRecommendToggle.Value;
        _specialIAPHandler.ToggleSeeingForTheDay(isHidden);
        if (!isHidden) return;
        _tracker.ClearLaterScreens();
        View.Later(Wait.RealSeconds(ToggleTime), () =>
        {
            // A second tap takes it back.
            if (View.HideRecommendToggle.Value) CloseView();
        });
    }
}
