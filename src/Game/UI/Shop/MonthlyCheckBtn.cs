/*
 * Shows one day of the login calendar and pays out its reward, plain after a tap or doubled after
 * an ad. SetUp must run first, as it stores the reward and the state that everything else reads.
 * Both ways of claiming meet in ReceiveReward, which pays only in the state CanReceive and then
 * moves to Received, so a day set up once pays once.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>A day of the month's calendar. A tap claims its reward when it is its turn.</summary>
[Coming]
public sealed class MonthlyCheckBtn : Component
{
    [Setting] Button _receiveBtn;
    [Setting] TextWidget _dayTMP;
    [Setting] TextWidget _amountTMP;
    [Setting] Image _iconImage;
    [Setting("Shown while it can be claimed.")] UIRect _canReceiveObj;
    [Setting("Shown once it was claimed.")] UIRect _receivedObj;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly ReceiveResourceManager _receiver;

    LoginRewardState _state;
    ResourceRecord _reward;
    bool _hasBonus;

    /// <summary>An ad doubles the reward now.</summary>
    public bool CanDouble => _state == LoginRewardState.CanReceive && _hasBonus;

    /// <summary>
    /// Works on a copy, so _reward keeps its plain amount: 50 gives 100 here, however often it is
    /// read.
    /// </summary>
    public ResourceRecord DoubleReward => _reward with { Amount = _reward.Amount * 2 };

    public void SetUp(int dayIndex, LoginRewardState state, ResourceRecord reward, bool hasBonus)
    {
        (_reward, _hasBonus) = (reward, hasBonus);
        _amountTMP.Text = $"{reward.Amount}";
        _iconImage.Icon = _icons.GetResourceIcon(reward);
        // The index counts from 0 and the label from 1, so index 0 reads as day 1.
        _dayTMP.Text = World.Texts.Format("day_x", dayIndex + 1);
        SetState(state);
    }

    public void OnClickAds()
    {
        var ads = AdsManager.Instance;
        // The reward is worked out when the ad calls back, not when it starts, so it follows any
        // SetUp that ran in between.
        if (ads.IsAdReady)
            ads.ShowRewardedAd(() => ReceiveReward(DoubleReward), null, _userRecordManager.GetMaxReachedLevel(), LevelDifficulty.Normal, "monthly_login_rw");
        else ToastManager.Instance.ShowToast(ScriptLocalization.no_ads_available, ToastManager.Instance.MessageColor, 0.4f, 0.4f);
    }

    protected override void OnStarted() => _receiveBtn.OnClick.Add(OnClickReceive);

    void SetState(LoginRewardState state)
    {
        _state = state;
        // Only a claimed day turns the button off. A day in any other state still takes the tap,
        // and ReceiveReward then does nothing unless it can be claimed.
        _receiveBtn.IsOff = state == LoginRewardState.Received;
        _receiveBtn.Chosen = state == LoginRewardState.CanReceive;
        _canReceiveObj.Object.SetActive(state == LoginRewardState.CanReceive);
        _receivedObj.Object.SetActive(state == LoginRewardState.Received);
    }

    void OnClickReceive() => ReceiveReward(_reward);

    void ReceiveReward(ResourceRecord reward)
    {
        // The day may have changed during an ad.
        if (_state != LoginRewardState.CanReceive) return;
        _userRecordManager.CheckMonthlyLogin();
        _userRecordManager.AddResource(reward, "monthly_login_rw");
        AudioManager.Play2DSfx("ui_loot_box_open");
        // From here on a second tap, or an ad that ends late, is turned away by the check at the
        // top.
        SetState(LoginRewardState.Received);
        // SetState has just shown the mark at its usual size, so it is shrunk to nothing before it
        // pops up.
        _receivedObj.LocalScale = Vector3.Zero;
        _receivedObj.ScaleTo(1, 0.5f).On(Clock.Real).WithEase(Ease.OutBack);
        _receiver.ShowReceive(reward, new Vector3(_receiveBtn.Rect.Centre, 0), compensate: false);
        // Sent last, so that listeners find the reward added and CanDouble already false.
        _signalBus.Fire<CheckAttendanceSignal>();
    }
}
