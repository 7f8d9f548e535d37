namespace Drellix.Game.UI.Tutorials;

/// <summary>Explains the first fence, until a button closes it.</summary>
public sealed class TutorialLevel2Step : TutorialStep
{
    public void OnClick_CloseTutorial() => OnSelfFinishTutorial();
}
