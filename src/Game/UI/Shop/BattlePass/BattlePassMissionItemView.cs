/*
 * Adds the kind, the experience and the time left to the common mission row, and ties claims to
 * the season. UpdateUI draws it all and ends in ShowTimeLeft, which writes the time once and
 * starts a countdown if less than a day is left. A claim goes through ReceiveRewards, which checks
 * the season and the mission again before it changes the record, then redraws the row and fires
 * ClaimBattlePassMission.
 */
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Shop;

/// <summary>A mission of the battle pass, with the experience that it gives and the time that is left for it.</summary>
public sealed class BattlePassMissionItemView : PlayerTaskMissionItemView
{
    const long Day = 86400;

    /// <summary>It always ticks by seconds.</summary>
    readonly AutoCountdownTimer _timer = new(999, 99999, 9999999);

    [Setting("Says whether it is of the day, the week or the season.")] TextWidget _kindTMP;
    [Setting("Fill of the kind: of the day, the week, the season.")] Colour[] _kindColours = [];
    [Setting] TextWidget _expTMP;
    [Setting] TextWidget _timeLeftTMP;
    [Setting("Shown in place of the button once the reward was taken.")] UIRect _claimedObj;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly PassSeason _season;

    /// <summary>What is done after the season counts for nothing.</summary>
    protected override bool LeadsOn => base.LeadsOn && _season.IsRunning(Pass);

    /// <summary>
    /// The record must be a BattlePassMissionData, or the cast throws.
    /// </summary>
    int Pass => ((BattlePassMissionData)_data).battlePassID;

    public override void UpdateUI()
    {
        base.UpdateUI();
        // The number is the place in _kindColours, which therefore needs three entries in this
        // order. Types other than daily and weekly count as seasonal.
        var (term, colour) = _data.type switch
        {
            TaskMissionType.BPDaily => (ScriptLocalization.daily, 0),
            TaskMissionType.BPWeekly => (ScriptLocalization.weekly, 1),
            _ => (ScriptLocalization.seasonal, 2),
        };
        _kindTMP.Text = term;
        _kindTMP.Fill = _kindColours[colour];
        // Takes the first reward as the experience, so a mission must have at least one.
        _expTMP.Write(_data.record.Rewards[0].Amount, "+");
        _claimedObj.Object.SetActive(IsReceived);
        // Gone once the reward was taken, and also while LeadsOn is true.
        _statusBtn.Object.SetActive(!IsReceived && !LeadsOn);
        ShowTimeLeft();
    }

    protected override void GetTaskData() =>
        _player.GetBPMissionProgressAndStatus(Pass, _data.taskID, _data.type, out _currentProgress, out _currentStatus, out _);

    protected override void ReceiveRewards()
    {
        // The season may have closed since the row was drawn, so it is asked at the tap, and the
        // player is told the reason.
        if (_season.WhyClosed(Pass) is { } reason)
        {
            ToastManager.Warn(reason);
            return;
        }
        // Reads the state anew, so that the claim does not rest on what was true when the row was
        // drawn.
        GetTaskData();
        if (!IsClaimable) return;
        _player.ReceiveExpBPMission(Pass, _data.type, _data.taskID);
        UpdateUI();
        _signalBus.Fire<ClaimBattlePassMission>();
    }

    protected override void OnDisabled() => _timer.Dispose();

    void ShowTimeLeft()
    {
        // A row can be drawn again for another mission, and the old countdown would write its time
        // over the new one.
        _timer.Dispose();
        if (IsReceived)
        {
            _timeLeftTMP.Text = "";
            return;
        }
        if (!_season.IsRunning(Pass))
        {
            _statusBtn.SetImage(1);
            _timeLeftTMP.Text = "--:--:--";
            return;
        }
        long left = _season.GetMissionTimeLeft(Pass, _data.type);
        Write(left);
        // From a day upwards the text changes too seldom to tick. The timer takes a point in time
        // and not a length, so the current time is added. A row that is off starts none, as
        // OnDisabled has already stopped its own.
        if (left < Day && IsOn) _timer.StartCountDownFromTimestamp(TimeUtils.GetCurrentTimestampInSeconds() + left, Write);
    }

    /// <summary>
    /// With 90000 seconds left, 90000 / 86400 gives 1 whole day; with 3600 the time itself is
    /// written; at 0 it has ended.
    /// </summary>
    void Write(long left) => _timeLeftTMP.Text = left < 1 ? ScriptLocalization.ended
        : left < Day ? TimeUtils.GetTimeLeftText(left)
        : World.Texts.Format("day_left", left / Day);
}
