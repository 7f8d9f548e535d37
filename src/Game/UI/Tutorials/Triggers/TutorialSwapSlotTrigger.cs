/*
 * Starts one tutorial when the level starts, provided it is not done, no lesson runs and
 * TutorialSceneCommunicator holds its index. A request for another tutorial is left untouched.
 */
namespace Drellix.Game.UI.Tutorials;

/// <summary>Begins a tutorial with the level, when the player was sent into it for that.</summary>
public sealed class TutorialSwapSlotTrigger : Component
{
    [Setting] TutorialIndex _tutorialIndex = TutorialIndex.SlotSwap;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State != LevelState.Started || CanvasTutorials.IsBusy || _userRecordManager.GetTutorialState((int)_tutorialIndex)) return;
        var communicator = TutorialSceneCommunicator.Instance;
        if (communicator.TargetTutorialAsInt != (int)_tutorialIndex) return;
        // Cleared before the signal goes out, so a request is used once: a later start of a level
        // finds -1 and returns above.
        communicator.TargetTutorialAsInt = TutorialSceneCommunicator.None;
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = _tutorialIndex });
    }
}
