using Drellix.Game.UI.Base;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Tells what the level of a building means, among its people.</summary>
public sealed class TutorialFacilityLevel : GuidingStep
{
    protected override async Task Lead()
    {
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        var people = await Screen<StaffManagerPresenter>();
        await Talk(0, lines: 1, people.GetFacilityLevelTxt);
        OnSelfFinishTutorial();
    }
}
