using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Introduces the first prisoner who goes to work in the base, on the result of the first battle.</summary>
public sealed class TutorialReceiveFirstStaff : GuidingStep
{
    /// <summary>Seconds until all rewards are there.</summary>
    const float LookTime = 2.25f;

    protected override string Greeting => CanvasTutorials.NPC_SURPRISE;

    protected override async Task Lead()
    {
        var result = await Screen<ResultOuttroTutorialPresenter>();
        result.EnableButton(false);
        try
        {
            await Delay.Seconds(LookTime, LifeToken);
            Dim(CanvasTutorials.DARK_HOVER);
            await Tap(result.Tutorial_HighlightStaffReward(), result.Tutorial_ShowStaff);
            await LetLook();
            await Talk(0, lines: 1, result.Tutorial_HighlightStaffReward());
        }
        finally
        {
            result.EnableButton(true);
        }
        OnSelfFinishTutorial();
    }

    /// <summary>Until the card of the new one is closed.</summary>
    async Task LetLook()
    {
        await Screen<PopupStaffReceiveCWPresenter>();
        StepAside(true);
        await Delay.Until(() => !_screenManager.PresenterIsShowing<PopupStaffReceiveCWPresenter>(), token: LifeToken);
        StepAside(false);
    }
}
