/*
 * BindData draws the whole popup from the player's record and the table, and is run again by
 * RefreshPackage and DayChangedSignal. The buttons change nothing in the view themselves: they
 * call the watcher, whose signal brings the new state back through BindData. SetSlider remembers
 * the last count drawn, so that the ring moves on from there when the count has changed.
 */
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

    /// <summary>
    /// Count that the ring shows or is moving to; below zero until the first draw.
    /// </summary>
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
        // A ready bonus keeps the button on even with no view left today, since the tap then
        // claims and does not watch.
        View.BtnYes.IsOff = !isReady && left < 1;
        View.CountTodayAdsText.Object.SetActive(!isReady);
        View.CountTodayAdsText.Text = View.World.Texts.Format("daily_limit_x", Math.Max(0, left));
        SetSlider(userRecordManager.CountDailyAdsTowardsBonus(pack.MilestoneView), pack.MilestoneView);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnNo.OnClick.Add(CloseView);
        // The reward starts from the crate's button, not from the one that was tapped.
        View.BtnYes.OnClick.Add(() => watcher.WatchDaily(View.BonusBtn.Rect));
        // Needs no check for readiness, because TakeBonus returns at once while the bonus is not
        // ready.
        View.BonusBtn.OnClick.Add(() => watcher.TakeBonus(View.BonusBtn.Rect));
    }

    /// <summary>Moves on from what the player saw last.</summary>
    void SetSlider(int count, int milestone)
    {
        // With a milestone of 10, going from 3 to 4 views moves the ring to 0.4 in half a second.
        // Going to 0 views aims at 0.025 instead of 0 and takes a full second.
        float shown = Math.Max(LeastShown, (float)count / milestone);
        // The first draw sets the ring at once, as there is nothing to move on from, and so does a
        // draw with an unchanged count.
        bool hasChanged = _shownCount >= 0 && _shownCount != count;
        _shownCount = count;
        // A fill still under way would go on writing to the ring and fight with the new value, so
        // it ends before either branch.
        View.World.Tweens.KillAll(View.Slider);
        if (hasChanged) View.Slider.FillTo(shown, count > 0 ? FillTime : EmptyTime).On(Clock.Real);
        else View.Slider.Shown = shown;
    }
}

/// <summary>
/// The nodes that the presenter writes to and listens to; it holds no logic of its own.
/// </summary>
public sealed class PopupDailyAdsPackView : BaseView
{
    [Setting("Closes it.")] public Button BtnNo { get; private set; }
    [Setting("Watches, or takes the bonus.")] public Button BtnYes { get; private set; }
    /// <summary>
    /// Takes the bonus when tapped, and is also the place where rewards of either button come from.
    /// </summary>
    [Setting] public Button BonusBtn { get; private set; }
    [Setting("Runs while the bonus is ready.")] public Component BonusTween { get; private set; }
    [Setting("How far the bonus has come.")] public Image Slider { get; private set; }
    [Setting] public UIRect AdsIcon { get; private set; }
    [Setting] public TextWidget ReceiveTMP { get; private set; }
    [Setting] public TextWidget CountTodayAdsText { get; private set; }
    [Setting("Tells how many views it takes.")] public TextWidget TmpContent { get; private set; }
    [Setting("Shown while the bonus is ready.")] public UIRect ReceiveFx { get; private set; }
    [Setting] public AdChances Chances { get; private set; }
}
