namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Lies over the button of the missions on the level map. First it bars the way and tells when they open, then it calls
/// the player to them, once.
/// </summary>
public sealed class TutorialUnlockMission : Component
{
    [Setting("Shown until the missions open.")] SceneObject _lockImage;
    [Setting("Shown from then on.")] SceneObject _unlockImage;
    [Setting("Takes the taps on the button below.")] Button _unlockButton;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;

    protected override void OnCreated()
    {
        bool isOpen = _userRecordManager.IsOpen(Feature.Missions);
        _lockImage.SetActive(!isOpen);
        _unlockImage.SetActive(isOpen);
        _unlockButton.OnClick.Add(isOpen ? Unlocked : Locked);
    }

    void Locked() => _screenManager.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel
    {
        title = ScriptLocalization.notice,
        content = ScriptLocalization.locked_mission,
    });

    void Unlocked()
    {
        var missions = Transform.Parent!.Object.Get<Button>()!;
        Object.Hide();
        _signalBus.Fire(new TutorialCompleteSignal { tutorialIndex = TutorialIndex.MissionUnlock });
        missions.Click();
    }
}
