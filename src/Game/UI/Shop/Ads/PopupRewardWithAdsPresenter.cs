/*
 * BindData draws chances, progress and the views left today, and runs again on RefreshPackage and
 * DayChangedSignal. A tap on the main button goes to the watcher, which gives the reward and sends
 * the signal that leads back to BindData. The view only holds the nodes.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Shop;

/// <summary>A pack of ads that ends: the last one brings a great reward.</summary>
[PopupInfo("PopupRewardWithAds", isCloseWhenTapOutside: true)]
public sealed class PopupRewardWithAdsPresenter(SignalBus signalBus, AdsPackWatcher watcher, UserRecordManager userRecordManager, AdsPackBlueprint packs)
    : BasePopupPresenter<PopupRewardWithAdsView>(signalBus)
{
    public override void BindData()
    {
        Listen<RefreshPackage>(BindData);
        Listen<DayChangedSignal>(BindData);
        int left = packs.GetMaxViewPerDay() - userRecordManager.GetViewedTodayAdsPack(), milestone = packs.GetMilestoneView();
        View.Chances.Show(packs.GetResourceRatios(), packs.GetCoinRatios(), packs.GetCashRatios());
        // Held at the milestone, so that the bar and its numbers stop at the end: 12 views with a
        // milestone of 10 show as 10 of 10.
        View.Slider.SetInfo(Math.Min(userRecordManager.GetTotalViewedAdsPack(), milestone), milestone);
        View.TmpContent.Text = View.World.Texts.Format("receive_gun_60_times", milestone);
        View.CountTodayAdsText.Text = View.World.Texts.Format("daily_limit_x", Math.Max(0, left));
        // The daily limit alone decides here; whether all rewards were received is asked by the
        // watcher on the tap.
        View.BtnYes.IsOff = left < 1;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Slider.Reset();
        View.BtnNo.OnClick.Add(CloseView);
        // The reward starts from the prize and not from the button.
        View.BtnYes.OnClick.Add(() => watcher.Watch(View.Prize));
    }
}

public sealed class PopupRewardWithAdsView : BaseView
{
    [Setting("Closes it.")] public Button BtnNo { get; private set; }
    [Setting("Watches.")] public Button BtnYes { get; private set; }
    [Setting] public SliderEvolve Slider { get; private set; }
    [Setting("Where rewards come from.")] public UIRect Prize { get; private set; }
    [Setting] public TextWidget CountTodayAdsText { get; private set; }
    [Setting("Tells how many views it takes.")] public TextWidget TmpContent { get; private set; }
    [Setting] public AdChances Chances { get; private set; }
}
