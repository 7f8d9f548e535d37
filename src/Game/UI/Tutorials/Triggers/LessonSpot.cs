/*
 * Keeps a marker hidden until the lesson in _after is done, and starts _lesson when it is tapped.
 * Completing _lesson destroys the marker, whether or not the tap began it.
 */
namespace Drellix.Game.UI.Tutorials;

/// <summary>Marks something new until its lesson is done. The first tap on it begins the lesson.</summary>
public sealed class LessonSpot : Component
{
    [Setting] TutorialIndex _lesson;
    [Setting("The lesson that has to be done before.")] TutorialIndex _after;
    [Setting] Button _fakeBtn;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;

    protected override void OnCreated()
    {
        _fakeBtn.OnClick.Add(Begin);
        Listen<TutorialCompleteSignal>(OnComplete);
        Object.SetActive(_userRecordManager.GetTutorialState((int)_after));
    }

    void Begin()
    {
        // While another lesson runs the tap does nothing and the marker stays, to be tapped again
        // later.
        if (CanvasTutorials.IsBusy) return;
        Object.Hide();
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = _lesson });
    }

    void OnComplete(TutorialCompleteSignal signal)
    {
        if (signal.tutorialIndex == _lesson) Object.Destroy();
        else if (signal.tutorialIndex == _after) Object.Show();
    }
}
