/*
 * Holds the controls of the pause popup; Countdown lies outside Main, so the rest can be hidden
 * while the countdown stays visible.
 */
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Battle;

public sealed class UIPopupPause : BaseView
{
    [Setting] public Button BtnContinue { get; private set; }
    [Setting] public Button BtnGoHomeMenu { get; private set; }
    [Setting] public SettingControls Options { get; private set; }
    [Setting] public Label TxtLevel { get; private set; }
    [Setting] public Label Countdown { get; private set; }
    [Setting("Holds all but the countdown.")] public SceneObject Main { get; private set; }
}
