using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Two vehicles take turns: first the second one takes over, then it calls the first one back. Places of the level say when.</summary>
public sealed class TutorialLevel20SwapSlot : GuidingStep
{
    /// <summary>Seconds in which one looks around.</summary>
    const float LookTime = 2;

    int _state;
    bool _isIntroduced;

    ScreenHUDPresenter Hud => _screenManager.GetPresenterByType<ScreenHUDPresenter>()!;

    protected override void SubscribeNeededSignal()
    {
        base.SubscribeNeededSignal();
        _signalBus.Subscribe<TutorialShiftStateSignal>(OnShift);
    }

    protected override async Task Lead()
    {
        Hud.Tutorial_GetSwapContainer.IsShown = false;
        // Who leaves the program meanwhile finds the pause, whose buttons must not lie below the lesson.
        LetPlay();
        await Delay.Seconds(LookTime, LifeToken);
        await Introduce();
    }

    protected override void OnSelfFinishTutorial()
    {
        LetPlay();
        Hud.Tutorial_GetSwapContainer.IsShown = true;
        base.OnSelfFinishTutorial();
    }

    void OnShift(TutorialShiftStateSignal signal)
    {
        if (signal.tutorialIndex != IndexOfTutorial) return;
        int lesson = _state++;
        if (lesson == 0) Perform(Teach(dialog: 1, slot: 1)).Forget(this);
        else if (lesson == 1) Perform(TeachLast()).Forget(this);
    }

    /// <summary>Whoever drives off at once is already at the first lesson.</summary>
    async Task Introduce()
    {
        if (_isIntroduced) return;
        _isIntroduced = true;
        Hold();
        await Talk(0);
        LetPlay();
    }

    async Task TeachLast()
    {
        await Teach(dialog: 2, slot: 0);
        OnSelfFinishTutorial();
    }

    /// <summary>Passes over a vehicle that was left at home, is lost, or already on the field.</summary>
    async Task Teach(int dialog, int slot)
    {
        await Introduce();
        Hud.Tutorial_GetSwapContainer.IsShown = true;
        var card = Hud.Tutorial_GetBtnSwapAtIndex(slot);
        if (!card.Object.IsActive || card.State is SwapState.Active or SwapState.Disable) return;
        Hold();
        var place = (UIRect)card.Transform;
        HighlightGameObject(place);
        card.ChangeState(SwapState.Available);
        await Talk(dialog);
        await Tap(place, card.Click);
        LetPlay();
    }

    void Hold()
    {
        StopTime(true);
        Dim(CanvasTutorials.DARK_HOVER);
        _signalBus.Fire(new ForceScreenEscapableSignal { Escapable = false });
    }

    /// <summary>Until the next lesson the battle is as any other, and the back key pauses it.</summary>
    void LetPlay()
    {
        Dim(CanvasTutorials.NO_HOVER);
        StopTime(false);
        _signalBus.Fire(new ForceScreenEscapableSignal { Escapable = true });
    }
}
