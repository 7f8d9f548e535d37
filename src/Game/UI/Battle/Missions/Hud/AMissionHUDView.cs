namespace Drellix.Game.UI.Battle;

/// <summary>The view of a mission in which the player drives.</summary>
public abstract class AMissionHUDView : StickView
{
    [Setting("Seconds from a victory to its result.")] float _endingTime = 1;
    [Setting] Button _btnPause;
    [Setting] Label _txtRule;
    [Setting("Tells what to do, at the start.")] SceneObject _goRule;
    [Setting("Seconds for which it stays.")] float _viewRuleTime = 3;

    public float EndingTime => _endingTime;

    public Button BtnPause => _btnPause;

    public Label TxtRule => _txtRule;

    public SceneObject GoRule => _goRule;

    public float ViewRuleTime => _viewRuleTime;
}
