/*
 * Draws one day of the attendance pack in the state passed to SetUp, and pays its cash when
 * tapped. SetState stores that state and derives the marks, the number and the look of the button
 * from it, so every change of state has to go through it. A claim records the day with the player,
 * adds the cash, saves, turns the cell to Received and then opens the popup, whose callback sends
 * the cash flying from this button.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A day of the attendance pack. A tap claims its cash on the day itself.</summary>
public sealed class AttendanceDayBtn : Component
{
    const int CashPerDay = 100;

    [Setting] Button _receiveBtn;
    [Setting] TextWidget _dayTMP;
    [Setting] UIRect _canReceiveObj;
    [Setting] UIRect _receivedObj;
    [Setting] UIRect _missedObj;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly IScreenManager _screenManager;

    AttendanceRewardState _state;

    /// <summary>Days since the pack was bought.</summary>
    public static int GetGapDay(UserRecordManager player) =>
        TimeUtils.GetLocalGapDays(TimeUtils.GetDateTimeFromTimestamp(player.GetAttendancePack().BoughtTimestamp), TimeUpdater.Now);

    public void SetUp(int dayIndex, AttendanceRewardState state)
    {
        _dayTMP.Write(dayIndex + 1);
        SetState(state);
    }

    protected override void OnStarted() => _receiveBtn.OnClick.Add(ReceiveReward);

    void SetState(AttendanceRewardState state)
    {
        _state = state;
        _receiveBtn.Chosen = state == AttendanceRewardState.CanReceive;
        // Past days are off and lose their number to a mark; an Available day is neither off nor
        // chosen and keeps its number.
        _receiveBtn.IsOff = state is AttendanceRewardState.Received or AttendanceRewardState.Missed;
        _dayTMP.Object.SetActive(!_receiveBtn.IsOff);
        _canReceiveObj.Object.SetActive(state == AttendanceRewardState.CanReceive);
        _receivedObj.Object.SetActive(state == AttendanceRewardState.Received);
        _missedObj.Object.SetActive(state == AttendanceRewardState.Missed);
    }

    void ReceiveReward()
    {
        // The state is tested first, so AddAttendanceCheck runs only for a claimable cell, and a
        // false from it ends the claim before cash is added. The day it gets is counted from the
        // purchase; the index given to SetUp only makes the label.
        if (_state != AttendanceRewardState.CanReceive || !_userRecordManager.AddAttendanceCheck(GetGapDay(_userRecordManager))) return;
        _userRecordManager.AddCash(CashPerDay, "attendance_pack");
        _userRecordManager.Save();
        AudioManager.Play2DSfx("ui_loot_box_open");
        SetState(AttendanceRewardState.Received);
        _screenManager.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
        {
            resource = new ResourceRecord(ResourceType.Cash, 0, CashPerDay),
            callback = _ => FlyManager.Instance.ShowFlyToMeter(Currency.Cash, new Vector3(_receiveBtn.Rect.Centre, 0)),
        });
    }
}
