namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Begins a lesson of the home scene as soon as what it is about is there and nothing else has the player. One is enough between two
/// battles: after it he finds his own way, and may find out by himself what the next one would have told.
/// </summary>
public abstract class LessonTrigger(TutorialIndex lesson) : Component
{
    [Inject] protected readonly UserRecordManager _userRecordManager;
    [Inject] protected readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly GameClientTracker _clientTracker;

    protected abstract bool IsDue { get; }

    /// <summary>The player has found out by himself.</summary>
    protected virtual bool IsKnown => false;

    /// <summary>A few words that nobody minds after another lesson.</summary>
    protected virtual bool IsShort => false;

    protected void Check()
    {
        if (CanvasTutorials.IsBusy || _clientTracker.IsContainScreenWithString("Tutorial") || IsDone(lesson) || !IsDue) return;
        if (IsKnown)
        {
            using var passage = Meanwhile.Begin();
            _userRecordManager.SetCompleteStep((int)lesson);
            return;
        }
        if (!IsShort && CanvasTutorials.Instance is { HasTaught: true }) return;
        Prepare();
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = lesson });
    }

    protected void CheckOn(NavigateBtnEnum tab) => Listen<ChangeTabSignal>(signal =>
    {
        if (signal.targetTab == tab && !IsLedElsewhere(tab)) Check();
    });

    /// <summary>
    /// He comes for a screen that is about to open there, such as that of the vehicle which he has tried. The lesson waits for his next
    /// visit.
    /// </summary>
    bool IsLedElsewhere(NavigateBtnEnum tab) =>
        tab != NavigateBtnEnum.Home && _clientTracker.HasScreenToOpen && _clientTracker.GetScreenToOpen().InTab == tab;

    /// <summary>Just before the lesson.</summary>
    protected virtual void Prepare()
    {
    }

    protected bool IsDone(TutorialIndex tutorial) => _userRecordManager.GetTutorialState((int)tutorial);
}
