/*
 * Shows one day of the monthly calendar and gives out its reward. SetUp stores the reward and the
 * bonus flag, then SetState derives the look from the state. A tap on the cell, the plain choice
 * in AdsDropdownCheck and a finished ad all end in ReceiveReward, which checks the state and the
 * player's record, grants the reward, marks the cell and saves. Staff are hired through
 * StaffHiring, while everything else is added as a resource.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A day of the month's calendar. Its reward is claimed on the cell, or beside it where an ad doubles it.</summary>
public sealed class MonthlyCheckBtn : Component
{
    const string Where = "monthly_login_rw";

    /// <summary>Seconds.</summary>
    const float CheckTime = 0.5f;

    /// <summary>From this share of the screen's height on, the explanation opens below.</summary>
    const float TopOfScreen = 0.75f;

    [Setting("All of the cell.")] Button _dropdownBtn;
    [Setting] TextWidget _dayTMP;
    [Setting] TextWidget _amountTMP;
    [Setting] Image _iconImage;
    [Setting("Photographs by kind; the others show their sign.", Names = "Icon")] Dictionary<ResourceType, string> _pictures = [];
    [Setting("Shown while it can be claimed.")] UIRect _canReceiveObj;
    [Setting("Shown once it was claimed.")] UIRect _receivedObj;
    [Setting("Marks days that can be doubled.")] UIRect _adsSign;
    [Setting("Lies behind the picture while it can be claimed: its colour would hide it.")] UIRect _disc;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly StaffHiring _staffHiring;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly ResourceIconSO _icons;

    LoginRewardState _state;
    bool _hasBonus;

    public bool CanReceive => _state == LoginRewardState.CanReceive;

    /// <summary>An ad doubles the reward now.</summary>
    public bool CanDouble => CanReceive && _hasBonus;

    public ResourceRecord Reward { get; private set; }

    /// <summary>
    /// The bonus flag is stored before SetState, which reads it for the ad sign.
    /// </summary>
    public void SetUp(int dayIndex, LoginRewardState state, ResourceRecord reward, bool hasBonus)
    {
        (Reward, _hasBonus) = (reward, hasBonus);
        _amountTMP.Write(reward.Amount);
        // A picture set for the kind of reward wins over the icon of the single item.
        _iconImage.Icon = _pictures.GetValueOrDefault(reward.Type) ?? _icons.GetResourceIcon(reward);
        _dayTMP.Text = World.Texts.Format("day_x", dayIndex + 1);
        SetState(state);
    }

    public void OnClickReceive() => ReceiveReward(Reward);

    public void OnClickAds()
    {
        var ads = AdsManager.Instance;
        // A reward of 50 becomes 100 here; the stored Reward keeps 50, so the cell and its tooltip
        // go on showing the plain amount.
        var twice = Reward with { Amount = Reward.Amount * 2, Level = 0 };
        if (ads.IsAdReady) ads.ShowRewardedAd(() => ReceiveReward(twice), null, _userRecordManager.GetMaxPassedLevel(), LevelDifficulty.Normal, Where);
        else ToastManager.Say(ScriptLocalization.no_ads_available);
    }

    protected override void OnStarted() => _dropdownBtn.OnClick.Add(OnClickDropdown);

    void SetState(LoginRewardState state)
    {
        _state = state;
        _dropdownBtn.IsOff = state == LoginRewardState.Received;
        bool isToday = state == LoginRewardState.CanReceive;
        _dropdownBtn.Chosen = isToday;
        _disc.Object.SetActive(isToday);
        _iconImage.Rect.Alpha = state == LoginRewardState.Received ? 0.4f : 1;
        _canReceiveObj.Object.SetActive(isToday);
        _receivedObj.Object.SetActive(state == LoginRewardState.Received);
        // Only days still to come carry the sign. On the day itself the bubble beside the cell
        // offers the ad.
        _adsSign.Object.SetActive(_hasBonus && state == LoginRewardState.Available);
    }

    void OnClickDropdown()
    {
        // A day that can't be claimed explains its reward instead. Today's is claimed at once
        // without a bonus; with one, the tap claims nothing, as the buttons of AdsDropdownCheck
        // call OnClickReceive or OnClickAds.
        if (_state != LoginRewardState.CanReceive) UIServices.ShowTooltipWithResourceRecord(_dropdownBtn.Rect, Reward, TopOfScreen);
        else if (!_hasBonus) OnClickReceive();
    }

    void ReceiveReward(ResourceRecord reward)
    {
        // The day may have changed during an ad.
        if (_state != LoginRewardState.CanReceive || !_userRecordManager.CheckMonthlyLogin()) return;
        if (reward.Type == ResourceType.Staff) ReceiveStaff(reward);
        else
        {
            _userRecordManager.AddResource(reward, Where);
            AudioManager.Play2DSfx("ui_loot_box_open");
            ShowReceived(reward);
        }
        // From here on the guard above turns away a second claim. It also has to come before the
        // tween, since it is what makes the mark visible.
        SetState(LoginRewardState.Received);
        _receivedObj.LocalScale = Vector3.Zero;
        _receivedObj.ScaleTo(1, CheckTime).On(Clock.Real).WithEase(Ease.OutBack);
        _signalBus.Fire<CheckAttendanceSignal>();
        _userRecordManager.Save();
    }

    void ReceiveStaff(ResourceRecord reward)
    {
        // For staff the ItemID is a rank and the amount a number of people: an amount of 2 at rank
        // 4 passes 4, 4. A doubled reward therefore hires twice as many, and the popup lists what
        // the hiring returned.
        var staff = _staffHiring.HireByRank(Enumerable.Repeat(reward.ItemID, reward.Amount));
        _screenManager.OpenScreen<PackageResultPresenter, GachaResultModel>(new GachaResultModel { resourceRecords = [.. staff] });
    }

    void ShowReceived(ResourceRecord reward) =>
        _screenManager.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
        {
            resource = reward,
            callback = _ => FlyManager.Instance.ShowFlyToMeter(reward, new Vector3(_iconImage.Rect.Centre, 0)),
        });
}
