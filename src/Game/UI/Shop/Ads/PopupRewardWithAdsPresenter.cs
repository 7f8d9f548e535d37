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
        View.Slider.SetInfo(Math.Min(userRecordManager.GetTotalViewedAdsPack(), milestone), milestone);
        View.TmpContent.Text = View.World.Texts.Format("receive_gun_60_times", milestone);
        View.CountTodayAdsText.Text = View.World.Texts.Format("daily_limit_x", Math.Max(0, left));
        View.BtnYes.IsOff = left < 1;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Slider.Reset();
        View.BtnNo.OnClick.Add(CloseView);
        View.BtnYes.OnClick.Add(() => watcher.Watch(View.Prize));
    }

}

public sealed class PopupRewardWithAdsView : BaseView
{
    [Setting("Closes it.")] Button _btnNo;
    [Setting("Watches.")] Button _btnYes;
    [Setting] SliderEvolve _slider;
    [Setting("Where rewards come from.")] UIRect _prize;
    [Setting] TextWidget _countTodayAdsText;
    [Setting("Tells how many views it takes.")] TextWidget _tmpContent;
    [Setting] AdChances _chances;

    public Button BtnNo => _btnNo;

    public Button BtnYes => _btnYes;

    public SliderEvolve Slider => _slider;

    public UIRect Prize => _prize;

    public TextWidget CountTodayAdsText => _countTodayAdsText;

    public TextWidget TmpContent => _tmpContent;

    public AdChances Chances => _chances;
}
