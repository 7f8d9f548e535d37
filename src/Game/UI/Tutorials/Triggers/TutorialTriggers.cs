namespace Drellix.Game.UI.Tutorials;

// The course of a tutorial that leads through a level: where it begins, goes on and ends.

public sealed class TutorialStartTrigger : TutorialTriggerable
{
    [Setting("The game stands still while the tutorial speaks.")] bool needPauseTime = true;

    protected override void OnTriggerWithPlayer()
    {
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = _tutorialIndex, stopTime = needPauseTime });
        Object.Hide();
    }
}

/// <summary>The next lesson.</summary>
public sealed class TutorialShiftStateTrigger : TutorialTriggerable
{
    protected override void UnCompleteSetup() => AppearWithTutorial();

    protected override void OnTriggerWithPlayer()
    {
        _signalBus.Fire(new TutorialShiftStateSignal { tutorialIndex = _tutorialIndex });
        Object.Hide();
    }
}

/// <summary>The next lesson, as soon as things have come or gone.</summary>
public sealed class TutorialDetectDisableTrigger : TutorialTriggerable
{
    [Setting] SceneObject[] _detectObjects = [];
    [Setting("They are to be there, instead of gone.")] bool _detectEnableState;

    protected override void UnCompleteSetup() => AppearWithTutorial();

    protected override void OnStep()
    {
        if (!Array.TrueForAll(_detectObjects, thing => (thing.IsAlive() && thing.IsActive) == _detectEnableState)) return;
        _signalBus.Fire(new TutorialShiftStateSignal { tutorialIndex = _tutorialIndex });
        Object.Hide();
    }
}

public sealed class TutorialEndTrigger : TutorialTriggerable
{
    protected override void UnCompleteSetup()
    {
        AppearWithTutorial();
        LeaveWithTutorial();
    }

    protected override void OnTriggerWithPlayer() => _signalBus.Fire(new TutorialCompleteSignal { tutorialIndex = _tutorialIndex });
}

/// <summary>Is seen only while the tutorial runs.</summary>
public sealed class TutorialPlayingDecor : TutorialTriggerable
{
    protected override void UnCompleteSetup()
    {
        AppearWithTutorial();
        LeaveWithTutorial();
    }
}

/// <summary>Speaks of something while the squad is close to it.</summary>
public sealed class TutorialRamDecorTrigger : TutorialTriggerable
{
    [Setting("Shown while the squad is here.")] SceneObject _box;
    [Setting("Shown until it comes.")] SceneObject _attention;

    public override void ExitTrigger() => _box.Hide();

    protected override void OnTriggerWithPlayer()
    {
        _box.Show();
        _attention.Hide();
    }
}
