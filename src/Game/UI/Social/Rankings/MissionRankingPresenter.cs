/*
 * Shows the rules and pictures of one mission in a popup; the mission comes with the model, and
 * BindData chooses the text and the pictures from it.
 */
using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Social;

public sealed record MissionRulesModel(MissionType Mission);

/// <summary>How a mission is won.</summary>
[PopupInfo("MissionRanking", isCloseWhenTapOutside: true)]
public sealed class MissionRankingPresenter(SignalBus signalBus) : BasePopupPresenter<MissionRankingView, MissionRulesModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(MissionRulesModel model)
    {
        // Only Interception has a text of its own here; each other value falls to the defense
        // rules.
        string rules = model.Mission == MissionType.Interception ? "inter_rule_description" : "defense_rule_description";
        View.RuleTMP.Text = LocalizationManager.GetTranslation(rules);
        // The number behind the enum value picks the pictures, so reordering MissionType changes
        // what is shown.
        View.Pictures.Show((int)model.Mission, stage: 0);
    }
}

public sealed class MissionRankingView : BaseView
{
    [Setting] public Button CloseBtn { get; private set; }

    [Setting] public TextWidget RuleTMP { get; private set; }

    [Setting("What the mission is about.")] public MissionPictures Pictures { get; private set; }
}
