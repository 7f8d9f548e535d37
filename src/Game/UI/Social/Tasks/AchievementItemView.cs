/*
 * Draws one row of the achievement list and claims its current step. UpdateUI reads progress,
 * status and step index from UserRecordManager into the row's fields; Step, IsReceived and
 * IsClaimable are worked out from those, so they are only as fresh as the last UpdateUI. A tap on
 * the status button claims the step, flies its rewards, takes in staff, fires signals and draws
 * the row again. ClaimAllRewardSignal only starts the flight here, since
 * PlayerAchievementPresenter has claimed by then and reloads the list later.
 */
using Drellix.Game.UI.Shared;

using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.UI.Social;

public sealed class PlayerTaskAchievementViewData : Data
{
    public int ID;
    public AchievementRecord record = null!;

    /// <summary>The step before was just claimed, so that this one may light up.</summary>
    public bool needShinny;
}

public sealed class PlayerTaskAchievementCellView : GenericEnhanceCellView<PlayerTaskAchievementViewData>;

/// <summary>An achievement at the step that the player works on.</summary>
public sealed class PlayerTaskAchievementItemView : AEnhanceItemView<PlayerTaskAchievementViewData>
{
    /// <summary>Seconds in which a second tap is taken for an accident.</summary>
    const float Pause = 0.5f;

    readonly ReceiveAchievementSignal _receiveAchievementSignal = new();

    [Setting] TextWidget _textTaskName;
    [Setting("The bar with its numbers.")] UIRect _goProgress;
    [Setting] TextWidget _textProgress;
    [Setting] RangeWidget _progressSlider;
    [Setting] PlayerTaskReward[] _rewardsVisual = [];
    [Setting] PlayerTaskReward _rewardAchievementPoint;
    [Setting] Button _statusButton;
    [Setting("Leads where it is done.")] Button _goBtn;
    [Setting("Shown in place of the buttons once all steps were claimed.")] UIRect _receivedObj;
    [Setting("Frame of what can be claimed.")] UIRect _readyFrame;
    [Setting] Shine _shinyEffect;

    [Inject] readonly UserRecordManager _player;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screens;
    [Inject] readonly TaskPlaces _places;
    [Inject] readonly StaffRewards _staff;

    int _doingLevel, _currentProgress;
    TaskStatus _status;
    float _readyAgain;

    AchievementLevelRecord Step => _data.record.LevelRecords[_doingLevel];

    bool IsReceived => _status == TaskStatus.Received;

    /// <summary>
    /// Full progress is enough even while the status is not Complete: for a goal of 10, a progress
    /// of 10 or 12 counts unless the step was received.
    /// </summary>
    bool IsClaimable => !IsReceived && (_currentProgress >= Step.MaxProgress || _status == TaskStatus.Complete);

    public override void UpdateUI()
    {
        // The out arguments write straight into the fields; on false the widgets keep what they
        // showed before.
        if (!_player.GetAchievementProgressAndStatus(_data.ID, out _currentProgress, out _status, out _doingLevel)) return;
        var step = Step;
        _textTaskName.Text = string.Format(LocalizationManager.GetTranslation(_data.record.Name), [.. step.NameParams.Select(Show)]);
        _goProgress.Object.SetActive(step.MaxProgress >= 1);
        _textProgress.Text = $"{Show(Math.Min(_currentProgress, step.MaxProgress))}/{Show(step.MaxProgress)}";
        _progressSlider.Max = Math.Max(1, step.MaxProgress);
        _progressSlider.Value = _currentProgress;
        _rewardAchievementPoint.Object.SetActive(step.Points > 0);
        _rewardAchievementPoint.UpdateUI(new ResourceRecord(ResourceType.AchievementPoint, -1, step.Points, 0));
        PlayerTaskReward.ShowAll(_rewardsVisual, step.Rewards);
        ShowState();
        // The flag is used up only when the step shown is Complete. Otherwise it stays set, and a
        // later UpdateUI that finds the step complete plays the shine.
        if (!_data.needShinny || _status != TaskStatus.Complete) return;
        _data.needShinny = false;
        _shinyEffect.Play();
    }

    /// <summary>Millions in short, for nobody reads them digit by digit. They are cut, or a goal would seem reached too soon.</summary>
    static string Show(int number)
    {
        const int million = 1_000_000, hundredth = million / 100;
        // Integer division drops what is below 10,000: 1,999,999 becomes 199 * 10,000 = 1,990,000,
        // while 999,999 passes unchanged.
        return UIServices.ConvertCurrency(number < million ? number : number / hundredth * hundredth, thousand: false);
    }

    protected override void OnCreated()
    {
        _statusButton.OnClick.Add(ReceiveRewards);
        _goBtn.OnClick.Add(GoToMission);
    }

    protected override void OnEnabled() => ListenWhileOn<ClaimAllRewardSignal>(OnClaimAll);

    protected override void OnDisabled() => _shinyEffect.Stop();

    void ShowState()
    {
        _readyFrame.Object.SetActive(IsClaimable);
        _statusButton.Object.SetActive(IsClaimable);
        _goBtn.Object.SetActive(!IsClaimable && !IsReceived && TaskPlaces.Has(_data.record.TaskType));
        _receivedObj.Object.SetActive(IsReceived);
    }

    void ReceiveRewards()
    {
        // The claim itself comes last in this condition, so a tap that is too early or not due
        // never reaches the player's record. Only a successful claim starts the pause.
        if (World.Time.RealNow < _readyAgain || !IsClaimable || !_player.ReceiveAchievementResource(_data.ID, _doingLevel)) return;
        _readyAgain = World.Time.RealNow + Pause;
        // Flight and staff have to come before UpdateUI, which moves _doingLevel on and fills the
        // reward places with the next step.
        Fly();
        _staff.Receive(Step.Rewards, shows: true);
        _data.needShinny = true;
        _receiveAchievementSignal.taskType = _data.record.TaskType;
        _signalBus.Fire(_receiveAchievementSignal);
        _signalBus.Fire(new ReceivePlayerTaskSignal { taskMissionType = TaskMissionType.Achievement, missionCompletedAmount = 1 });
        UpdateUI();
    }

    void GoToMission() => _places.Go(_data.record.TaskType, _screens.CloseCurrentScreen);

    void OnClaimAll()
    {
        // The pause counts here too, so a row that was claimed by a tap less than half a second
        // ago does not start a second flight.
        if (World.Time.RealNow >= _readyAgain && IsClaimable) Fly();
    }

    void Fly()
    {
        foreach (var reward in _rewardsVisual) reward.Receive();
        _rewardAchievementPoint.Receive();
    }
}
