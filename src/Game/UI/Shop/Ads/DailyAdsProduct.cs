/*
 * Shows the state of the daily pack and sends taps to the watcher or to the popup. UpdateView
 * reads the pack, the views of today and the progress anew and keeps nothing between calls. This
 * class subscribes to no signal itself, so its owner has to call UpdateView after a change. The
 * main button serves both states, as WatchDaily itself decides between the ad and the bonus.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Shop;

/// <summary>The daily pack of ads on the page of offers.</summary>
public sealed class DailyAdsProduct : Component
{
    [Setting("Watches, or takes the bonus.")] Button _btnShopProduct;
    [Setting("Tells more.")] Button _btnOpenPopup;
    [Setting] UIRect _adsIcon;
    [Setting] TextWidget _receiveTMP;
    [Setting] TextWidget _countTodayAdsText;
    [Setting("Tells how many views it takes.")] TextWidget _tmpContent;
    [Setting("How far the bonus has come.")] SliderEvolve _slider;
    [Setting("The red dot.")] UIRect _notifyObj;

    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly AdsPackBlueprint _packs;
    [Inject] readonly AdsPackWatcher _watcher;

    public void UpdateView()
    {
        var pack = _packs.GetDailyAdsRecord();
        bool isReady = _userRecordManager.IsCompleteDailyAdsPack();
        // Can fall below zero if the table's limit is lower than the views already counted, hence
        // the floor of 0 in the text.
        int left = pack.MaxViewPerDay - _userRecordManager.GetViewedTodayDailyAdsPack();
        _slider.SetInfo(_userRecordManager.CountDailyAdsTowardsBonus(pack.MilestoneView), pack.MilestoneView);
        _adsIcon.Object.SetActive(!isReady);
        _receiveTMP.Text = isReady ? ScriptLocalization.claim_bonus : ScriptLocalization.watch;
        // Off only when there is neither a bonus nor an ad left: 5 of 5 views leave 0 and switch
        // it off, but a ready bonus keeps it on.
        _btnShopProduct.IsOff = !isReady && left < 1;
        _countTodayAdsText.Object.SetActive(!isReady);
        _countTodayAdsText.Text = World.Texts.Format("daily_limit_x", Math.Max(0, left));
        _tmpContent.Text = World.Texts.Format("receive_gun_60_times", pack.MilestoneView);
        _notifyObj.Object.SetActive(isReady);
    }

    protected override void OnCreated()
    {
        _btnShopProduct.OnClick.Add(() => _watcher.WatchDaily(_btnShopProduct.Rect));
        _btnOpenPopup.OnClick.Add(() => _screenManager.OpenScreen<PopupDailyAdsPackPresenter>());
    }
}
