/*
 * Shows the step from the present limit to the next one, as a question or, when the model hides
 * the buttons, as a mere message.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Asks before a limit is broken. Only Yes is an answer.</summary>
[PopupInfo("LimitBreakCW", isCloseWhenTapOutside: true)]
public sealed class LimitBreakCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<LimitBreakCWView, LimitBreakModel>(signalBus)
{
    /// <summary>Height of the panel in canvas units.</summary>
    const float MessageHeight = 480, QuestionHeight = 780;

    protected override void BindData(LimitBreakModel model)
    {
        base.BindData(model);
        View.ButtonGroup.Object.SetActive(!model.hideButtons);
        // The panel shrinks along with the hidden buttons, so both lines must test the same flag.
        View.BgTrans.Height = model.hideButtons ? MessageHeight : QuestionHeight;
        // The level counts from 0 and the text from 1: level 2 shows 3 and then 4, and -1, for no
        // broken limit, shows 0 and then 1.
        View.CurrentLevel.SetText($"{model.level + 1}");
        View.CurrentLevel.SetBG(model.rank);
        View.NextLevel.SetText($"{model.level + 2}");
        View.NextLevel.SetBG(model.rank + 1);
    }

    protected override void OnClick_No() => CloseView();
}

public sealed class LimitBreakCWView : ConfirmWindowBaseView
{
    [Setting] LevelLimitBreak currentLevel;
    [Setting] LevelLimitBreak nextLevel;
    [Setting("Holds the answers.")] UIRect buttonGroup;
    [Setting("Its ground, lower for a mere message.")] UIRect bgTrans;

    public LevelLimitBreak CurrentLevel => currentLevel;

    public LevelLimitBreak NextLevel => nextLevel;

    public UIRect ButtonGroup => buttonGroup;

    public UIRect BgTrans => bgTrans;
}
