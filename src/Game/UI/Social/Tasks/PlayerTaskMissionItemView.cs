using Drellix.Game.UI.Shared;

using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.UI.Social;

/// <summary>A task: what it asks, how far the player is, and the button for its reward.</summary>
public abstract class PlayerTaskMissionItemView : AEnhanceItemView<PlayerTaskMissionViewData>
{
    [Setting] protected TextWidget _nameTMP;
    [Setting] TextWidget _progressTMP;
    [Setting] RangeWidget _progressSlider;
    [Setting] protected CustomButton _statusBtn;
    [Setting("Leads where the task is done.")] Button _goBtn;
    [Setting("Shown while the reward can be taken.")] UIRect _redDot;

    [Inject] readonly IScreenManager _screens;
    [Inject] readonly TaskPlaces _places;

    protected int _currentProgress;
    protected TaskStatus _currentStatus;

    protected bool IsReceived => _currentStatus == TaskStatus.Received;

    /// <summary>It is done, and its reward was not taken.</summary>
    protected bool IsClaimable => !IsReceived && (_currentProgress >= _data.record.MaxProgress || _currentStatus == TaskStatus.Complete);

    /// <summary>It is still to be done, and there is a place for it.</summary>
    protected virtual bool LeadsOn => !IsClaimable && !IsReceived && TaskPlaces.Has(_data.record.TaskType);

    public override void UpdateUI()
    {
        GetTaskData();
        var row = _data.record;
        _nameTMP.Text = string.Format(LocalizationManager.GetTranslation(row.Name), [.. row.NameParams.Select(number => (object)number)]);
        int progress = Math.Clamp(_currentProgress, 0, row.MaxProgress);
        _progressTMP.Text = row.MaxProgress < 1 ? "" : $"{progress}/{row.MaxProgress}";
        _progressSlider.Max = Math.Max(1, row.MaxProgress);
        _progressSlider.Value = progress;
        _redDot.Object.SetActive(IsClaimable);
        if (IsClaimable) _statusBtn.SetBtnActive();
        else _statusBtn.SetBtnDeActive();
        if (IsReceived) _statusBtn.SetText(ScriptLocalization.completed);
        _goBtn.Object.SetActive(LeadsOn);
    }

    /// <summary>Reads how far the player is.</summary>
    protected abstract void GetTaskData();

    protected abstract void ReceiveRewards();

    protected override void OnCreated()
    {
        _statusBtn.SetListener(ReceiveRewards);
        _goBtn.OnClick.Add(GoToMissionPlace);
    }

    void GoToMissionPlace() => _places.Go(_data.record.TaskType, _screens.CloseCurrentScreen);
}
