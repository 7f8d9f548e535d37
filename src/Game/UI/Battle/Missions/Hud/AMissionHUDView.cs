/*
 * Holds the controls and times that AMissionHUDPresenter works with, on top of the joystick of its
 * base.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The view of a mission in which the player drives.</summary>
public abstract class AMissionHUDView : StickView
{
    [Setting("Seconds from a victory to its result.")] public float EndingTime { get; private set; } = 1;
    [Setting] public Button BtnPause { get; private set; }
    [Setting] public Label TxtRule { get; private set; }
    [Setting("Tells what to do, at the start.")] public SceneObject GoRule { get; private set; }
    /// <summary>
    /// Counted from LevelState.Started, not from the opening of the screen.
    /// </summary>
    [Setting("Seconds for which it stays.")] public float ViewRuleTime { get; private set; } = 3;
}
