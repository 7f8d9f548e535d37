namespace Drellix.Game.DevTools.Samples;

/// <summary>
/// An example of the screen framework: a screen that stands in the scene, a popup with a text, and one with a model that
/// opens the other over itself.
/// </summary>
public sealed class BattleSceneInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        container.InitScreenManually<UIScreenBattlePresenter>();
    }
}
