namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Performs one tutorial on a panel below <see cref="CanvasTutorials"/>. It lifts the controls that it speaks of above the dark and
/// lays its own buttons over them. What it stops and hides it gives back before it ends.
/// </summary>
public abstract class TutorialStep : Component
{
    public const int HighlightOrder = 91;

    [Setting(Name = "tutorial")] TutorialIndex _indexTutorial;
    [Inject] protected readonly SignalBus _signalBus;
    [Inject] protected readonly UserRecordManager _recordManager;
    [Inject] readonly TimeWrapper _time;

    protected bool _isPerforming;

    public TutorialIndex IndexOfTutorial => _indexTutorial;

    /// <summary>Once, before it can begin. One that is done stays hidden.</summary>
    public void InitStep()
    {
        if (!_recordManager.GetTutorialState((int)_indexTutorial)) SubscribeNeededSignal();
        Object.Hide();
    }

    public virtual void BeginTutorial()
    {
        _isPerforming = true;
        Object.Show();
    }

    protected override void OnDestroyed() => StopTime(false);

    /// <summary>For as long as the tutorial speaks.</summary>
    protected void StopTime(bool isStopped)
    {
        if (isStopped) _time.PauseFor(this);
        else _time.UnpauseFor(this);
    }

    /// <summary>Others subscribe after this to what they need.</summary>
    protected virtual void SubscribeNeededSignal() => _signalBus.Subscribe<TutorialStartSignal>(OnStartTutorial);

    protected virtual void OnSelfFinishTutorial()
    {
        _isPerforming = false;
        StopTime(false);
        Object.Hide();
        _signalBus.Fire(new TutorialCompleteSignal { tutorialIndex = _indexTutorial });
        _signalBus.Unsubscribe<TutorialStartSignal>(OnStartTutorial);
    }

    /// <summary>Raises a control above the dark. Taps reach it through a button of the tutorial.</summary>
    protected static void HighlightGameObject(UIRect target) => target.Order = HighlightOrder;

    protected static void RemoveHighlightGameObject(UIRect target) => target.Order = null;

    /// <summary>Only what the manager has accepted begins: it has heard the request first.</summary>
    void OnStartTutorial(TutorialStartSignal signal)
    {
        bool isAccepted = CanvasTutorials.Instance?.PerformingTutorial == (int)_indexTutorial;
        if (signal.tutorialIndex == _indexTutorial && isAccepted && !_isPerforming) BeginTutorial();
    }
}
