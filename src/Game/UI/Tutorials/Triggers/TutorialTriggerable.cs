namespace Drellix.Game.UI.Tutorials;

/// <summary>A place in a level at which something of a tutorial happens. Once that tutorial is done, it is gone.</summary>
public abstract class TutorialTriggerable : ColliderTrigger
{
    [Setting] protected TutorialIndex _tutorialIndex;
    [Inject] protected readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;

    bool IsComplete => _userRecordManager.GetTutorialState((int)_tutorialIndex);

    public sealed override void OnTrigger()
    {
        if (!IsComplete) OnTriggerWithPlayer();
    }

    protected override void OnCreated()
    {
        if (IsComplete) Object.Hide();
        else UnCompleteSetup();
    }

    /// <summary>Once, while the tutorial is still to be done.</summary>
    protected virtual void UnCompleteSetup()
    {
    }

    protected virtual void OnTriggerWithPlayer()
    {
    }

    /// <summary>Keeps it away until its tutorial begins.</summary>
    protected void AppearWithTutorial()
    {
        _signalBus.Subscribe<TutorialStartSignal>(OnStart);
        Object.Hide();
    }

    protected void LeaveWithTutorial() => _signalBus.Subscribe<TutorialCompleteSignal>(OnComplete);

    void OnStart(TutorialStartSignal signal)
    {
        if (signal.tutorialIndex == _tutorialIndex && !IsComplete) Object.Show();
    }

    void OnComplete(TutorialCompleteSignal signal)
    {
        if (signal.tutorialIndex == _tutorialIndex) Object.Hide();
    }
}
