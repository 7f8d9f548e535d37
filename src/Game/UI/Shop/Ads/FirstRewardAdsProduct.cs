/*
 * Shows the progress of the pack as a whole and the views left today, and sends taps to the
 * watcher or to the popup. UpdateView, called from outside, decides whether the offer is seen at
 * all and then draws the numbers. ResetAnimShop draws the numbers again without touching that
 * choice.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Shop;

/// <summary>The pack of ads that ends, on the page of offers; it leaves when it has ended.</summary>
public sealed class FirstRewardAdsProduct : Component
{
    [Setting("Watches.")] Button _btnShopProduct;
    [Setting("Tells more.")] Button _btnOpenPopup;
    [Setting] TextWidget _tmpCountToday;
    [Setting("Tells how many views it takes.")] TextWidget _tmpContent;
    [Setting] SliderEvolve _slider;

    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly AdsPackBlueprint _packs;
    [Inject] readonly AdsPackWatcher _watcher;

    public void UpdateView()
    {
        Object.SetActive(!_userRecordManager.IsCompleteAdsPack());
        ShowViews();
    }

    protected override void OnCreated()
    {
        _btnShopProduct.OnClick.Add(() => _watcher.Watch(_btnShopProduct.Rect));
        _btnOpenPopup.OnClick.Add(() => _screenManager.OpenScreen<PopupRewardWithAdsPresenter>());
        Listen<ResetAnimShop>(OnResetAnim);
    }

    /// <summary>The bar fills anew for a player who comes to the shop.</summary>
    void OnResetAnim()
    {
        // The reset has to come before the numbers are set, or it would wipe out what ShowViews
        // has just drawn.
        _slider.Reset();
        ShowViews();
    }

    void ShowViews()
    {
        // This limit is for the day, while the bar below counts the views of the whole pack.
        int left = _packs.GetMaxViewPerDay() - _userRecordManager.GetViewedTodayAdsPack();
        _slider.SetInfo(_userRecordManager.GetTotalViewedAdsPack(), _packs.GetMilestoneView());
        _tmpContent.Text = World.Texts.Format("receive_gun_60_times", _packs.GetMilestoneView());
        _tmpCountToday.Text = World.Texts.Format("daily_limit_x", Math.Max(0, left));
        // With a limit of 5 and 5 views today, left is 0 and the button is off until a later draw
        // finds views left.
        _btnShopProduct.IsOff = left < 1;
    }
}
