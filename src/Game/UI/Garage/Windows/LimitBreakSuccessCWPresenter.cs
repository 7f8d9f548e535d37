/*
 * Presents the item with its frame, name and new limit, and starts the effects of the view
 * whenever a model is bound.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Shows an item whose limit was broken.</summary>
[PopupInfo("LimitBreakSuccess", isCloseWhenTapOutside: true)]
public sealed class LimitBreakSuccessCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<LimitBreakSuccessCWView, LimitBreakModel>(signalBus)
{
    protected override void BindData(LimitBreakModel model)
    {
        base.BindData(model);
        View.PlayEffects();
        // The level counts from 0, so 2 is shown as 3. The ground goes by the rank instead, which
        // is a number of limits and needs no shift.
        View.CurrentLevel.SetText($"{model.level + 1}");
        View.CurrentLevel.SetBG(model.rank);
        View.BgImg.Style = model.bg;
        View.IconImg.Icon = model.icon;
        View.NameTMP.Text = model.name;
    }

    protected override void OnClick_No() => CloseView();
}

public sealed class LimitBreakSuccessCWView : ConfirmWindowBaseView
{
    [Setting("Frame of the item.")] Widget bgImg;
    [Setting] Image iconImg;
    [Setting] TextWidget nameTMP;
    [Setting] LevelLimitBreak currentLevel;
    /// <summary>
    /// Empty by default, in which case PlayEffects does nothing.
    /// </summary>
    [Setting] Sparks[] _effects = [];

    public Widget BgImg => bgImg;

    public Image IconImg => iconImg;

    public TextWidget NameTMP => nameTMP;

    public LevelLimitBreak CurrentLevel => currentLevel;

    public void PlayEffects()
    {
        foreach (var effect in _effects) effect.Play();
    }
}
