using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>A few ads a day. Every so many of them fill a ring, and the crate in it opens.</summary>
[PopupInfo("PopupDailyAdsPack", isCloseWhenTapOutside: true)]
public sealed class PopupDailyAdsPackPresenter(SignalBus signalBus, AdsPackWatcher watcher, UserRecordManager userRecordManager, AdsPackBlueprint packs)
    : BasePopupPresenter<PopupDailyAdsPackView>(signalBus)
{
    /// <summary>Share of the ring that shows even without a view.</summary>
    const float LeastShown = 0.025f;

    /// <summary>Seconds in which the ring grows by a view, and in which it empties.</summary>
    const float FillTime = 0.5f, EmptyTime = 1;

    int _shownCount = -1;

    public override void BindData()
    {
        Listen<RefreshPackage>(BindData);
        Listen<DayChangedSignal>(BindData);
        var pack = packs.GetDailyAdsRecord();
        bool isReady = userRecordManager.IsCompleteDailyAdsPack();
        int left = pack.MaxViewPerDay - userRecordManager.GetViewedTodayDailyAdsPack();
        View.Chances.Show(pack.ResourceRatios, pack.CoinRatios, pack.CashRatios);
        View.TmpContent.Text = View.World.Texts.Format("receive_gun_60_times", pack.MilestoneView);
        View.BonusTween.Enabled = isReady;
        View.ReceiveFx.Object.SetActive(isReady);
        View.AdsIcon.Object.SetActive(!isReady);
        View.ReceiveTMP.Text = isReady ? ScriptLocalization.claim_bonus : ScriptLocalization.watch;
        View.BtnYes.IsOff = !isReady && left < 1;
        View.CountTodayAdsText.Object.SetActive(!isReady);
        View.CountTodayAdsText.Text = View.World.Texts.Format("daily_limit_x", Math.Max(0, left));
        SetSlider(userRecordManager.CountDailyAdsTowardsBonus(pack.MilestoneView), pack.MilestoneView);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnNo.OnClick.Add(CloseView);
        View.BtnYes.OnClick.Add(() => watcher.WatchDaily(View.BonusBtn.Rect));
        View.BonusBtn.OnClick.Add(() => watcher.TakeBonus(View.BonusBtn.Rect));
    }

    /// <summary>Moves on from what the player saw last.</summary>
    void SetSlider(int count, int milestone)
    {
        float shown = Math.Max(LeastShown, (float)count / milestone);
        bool hasChanged = _shownCount >= 0 && _shownCount != count;
        _shownCount = count;
        View.World.Tweens.KillAll(View.Slider);
        if (hasChanged) View.Slider.FillTo(shown, count > 0 ? FillTime : EmptyTime).On(Clock.Real);
        else View.Slider.Shown = shown;
    }
}

public sealed class PopupDailyAdsPackView : BaseView
{
    [Setting("Closes it.")] Button _btnNo;
    [Setting("Watches, or takes the bonus.")] Button _btnYes;
    [Setting] Button _bonusBtn;
    [Setting("Runs while the bonus is ready.")] Component _bonusTween;
    [Setting("How far the bonus has come.")] Image _slider;
    [Setting] UIRect _adsIcon;
    [Setting] TextWidget _receiveTMP;
    [Setting] TextWidget _countTodayAdsText;
    [Setting("Tells how many views it takes.")] TextWidget _tmpContent;
    [Setting("Shown while the bonus is ready.")] UIRect _receiveFx;
    [Setting] AdChances _chances;

    public Button BtnNo => _btnNo;

    public Button BtnYes => _btnYes;

    public Button BonusBtn => _bonusBtn;

    public Component BonusTween => _bonusTween;

    public Image Slider => _slider;

    public UIRect AdsIcon => _adsIcon;

    public TextWidget ReceiveTMP => _receiveTMP;

    public TextWidget CountTodayAdsText => _countTodayAdsText;

    public TextWidget TmpContent => _tmpContent;

    public UIRect ReceiveFx => _receiveFx;

    public AdChances Chances => _chances;
}
