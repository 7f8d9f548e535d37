/*
 * Draws a daily or weekly task row, adding rewards, frame and received state to what the base
 * class shows. The base UpdateUI calls GetTaskData here to fill _currentProgress and
 * _currentStatus, from which IsClaimable and IsReceived follow. A tap claims through
 * UserRecordManager, then flies the rewards, takes in staff, redraws the row and fires
 * ReceivePlayerTaskSignal, on which the popup counts anew.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public sealed class PlayerTaskMissionCellView : GenericEnhanceCellView<PlayerTaskMissionViewData>;

/// <summary>A task of the day or the week.</summary>
public sealed class PlayerTaskItemView : PlayerTaskMissionItemView
{
    [Setting("The bar with its numbers.")] UIRect _goProgress;
    [Setting] PlayerTaskReward[] _rewardsVisual = [];
    [Setting("Shown in place of the buttons once the reward was taken.")] UIRect _receivedObj;
    [Setting("Frame of what can be claimed.")] UIRect _readyFrame;
    [Setting] Shine _shinyEffect;

    [Inject] readonly UserRecordManager _player;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly StaffRewards _staff;

    bool IsDaily => _data.type == TaskMissionType.Daily;

    public override void UpdateUI()
    {
        base.UpdateUI();
        _goProgress.Object.SetActive(_data.record.MaxProgress >= 1);
        PlayerTaskReward.ShowAll(_rewardsVisual, _data.record.Rewards);
        _readyFrame.Object.SetActive(IsClaimable);
        _statusBtn.Object.SetActive(IsClaimable);
        _receivedObj.Object.SetActive(IsReceived);
        ((UIRect)Transform).Alpha = IsReceived ? 0.55f : 1;
    }

    protected override void GetTaskData()
    {
        if (IsDaily) _player.GetDailyMissionProgressAndStatus(_data.record.ID, out _currentProgress, out _currentStatus, out _);
        else _player.GetWeeklyMissionProgressAndStatus(_data.record.ID, out _currentProgress, out _currentStatus, out _);
    }

    protected override void ReceiveRewards()
    {
        // Read afresh, as the fields date from the last drawing and the player's record may have
        // moved on since.
        GetTaskData();
        if (!IsClaimable) return;
        if (IsDaily) _player.ReceiveDailyTaskResource(_data.record.ID);
        else _player.ReceiveWeeklyTaskResource(_data.record.ID);
        // The claim is judged by its effect: unless the status now reads Received, nothing flies,
        // no staff is taken in and no signal goes out.
        GetTaskData();
        if (!IsReceived) return;
        Fly();
        _staff.Receive(_data.record.Rewards, shows: true);
        UpdateUI();
        _signalBus.Fire(new ReceivePlayerTaskSignal { taskMissionType = _data.type, missionCompletedAmount = 1 });
    }

    protected override void OnEnabled()
    {
        ListenWhileOn<NewTasksSignal>(OnNewTasks);
        ListenWhileOn<ClaimAllRewardSignal>(OnClaimAll);
    }

    protected override void OnDisabled() => _shinyEffect.Stop();

    void OnNewTasks()
    {
        _shinyEffect.Play();
        UpdateUI();
    }

    /// <summary>The row still shows what there was before.</summary>
    void OnClaimAll()
    {
        // PlayerTaskPresenter fires this after the claim and before it reloads the page. Calling
        // GetTaskData first would find the task already received, and nothing would fly.
        if (IsClaimable) Fly();
    }

    void Fly()
    {
        foreach (var reward in _rewardsVisual) reward.Receive();
    }
}
