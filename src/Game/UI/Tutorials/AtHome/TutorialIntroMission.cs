using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Says what missions are for, wherever the player sees their cards first.</summary>
public sealed class TutorialIntroMission : GuidingStep
{
    protected override async Task Lead()
    {
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        var first = World.Scenes.FindAll<MissionCard>().FirstOrDefault(static card => UIRect.ScreenArea.Contains(card.Button.Rect.Centre));
        await Talk(0, lines: 1, first?.Button.Rect);
        await Talk(1, lines: 1, first?.Rule);
        OnSelfFinishTutorial();
    }
}
