namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Asks at the start of the first level on which side the skill is to lie. The battle waits for the answer. Who has driven by keys
/// before is not asked.
/// </summary>
public sealed class TutorialSelectSkillStep : TutorialStep
{
    [Setting("Puts the skill to the left.")] Button _btn1;
    [Setting("Puts the skill to the right.")] Button _btn2;
    [Inject] readonly GameSettings _settings;

    bool _isSelected;

    public override void BeginTutorial()
    {
        base.BeginTutorial();
        StopTime(true);
    }

    protected override void OnCreated()
    {
        _btn1.OnClick.Add(() => Choose(isLeft: true));
        _btn2.OnClick.Add(() => Choose(isLeft: false));
    }

    protected override void SubscribeNeededSignal()
    {
        base.SubscribeNeededSignal();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) Ask().Forget(this);
    }

    async Task Ask()
    {
        await Delay.NextFrame(LifeToken);
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = IndexOfTutorial });
    }

    void Choose(bool isLeft)
    {
        if (_isSelected) return;
        _isSelected = true;
        _settings.IsLeftSkillPosition = isLeft;
        _signalBus.Fire(new ChangeSideButtonSignal { isLeft = !isLeft });
        OnSelfFinishTutorial();
    }
}
