namespace Drellix.Game.UI.Shop;

/// <summary>How far the bonus of the daily ads has come, on the button that leads to them.</summary>
public sealed class ButtonDailyAds : Component
{
    /// <summary>So that a first view can be seen.</summary>
    const float Extra = 0.02f;

    const int FewViews = 3;

    [Setting("Shown while the bonus is ready.")] UIRect? _receiveFx;
    [Setting("The red dot.")] UIRect _notify;
    [Setting("Fills with the views.")] Image _slider;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly AdsPackBlueprint _packs;

    protected override void OnStarted()
    {
        Listen<RefreshPackage>(Refresh);
        Listen<LoadBlueprintDataSucceededSignal>(Refresh);
        Refresh();
    }

    void Refresh()
    {
        // The tables may still be on their way when a scene is opened by itself.
        if (_packs.Count == 0) return;
        int milestone = _packs.GetDailyAdsRecord().MilestoneView;
        bool isReady = _userRecordManager.IsCompleteDailyAdsPack();
        int count = _userRecordManager.CountDailyAdsTowardsBonus(milestone);
        _slider.Shown = (float)count / milestone + (count < FewViews ? Extra : 0);
        _receiveFx?.Object.SetActive(isReady);
        _notify.Object.SetActive(isReady);
    }
}
