/*
 * Holds the widgets of the battle pass popup and has no logic of its own. BattlePassPresenter
 * wires the buttons once in OnViewReady, fills the texts and lists, and switches the two tab
 * containers so that one is active at a time.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

public sealed class BattlePassView : BaseView
{
    [Setting] public Button CloseBtn { get; private set; }

    [Setting("Lists all that the season gives.")] public Button InfoBtn { get; private set; }

    [Setting] public TextTimeCountDown TimeLeftCountDown { get; private set; }

    [Setting] public SeasonPrize Prize { get; private set; }

    [Setting] public BattlePassExpBar ExpBar { get; private set; }

    [Setting] public OnlyOneToggleGroup TabGroup { get; private set; }

    [Setting("Red dot of the first tab.")] public UIRect RewardCanClaimNotify { get; private set; }

    [Setting("Red dot of the second tab.")] public UIRect MissionCompleteNotify { get; private set; }

    [Setting("The first tab.")] public UIRect RewardContainer { get; private set; }

    [Setting] public AdvanceScrollView ListRewardView { get; private set; }

    [Setting] public MilestonePreview Milestones { get; private set; }

    /// <summary>
    /// Has three states, set by ShowPurchase: it sells the pass, then levels once the pass is
    /// owned, and is inactive at the highest level.
    /// </summary>
    [Setting("Gets the pass, then levels.")] public CustomButton PurchaseBtn { get; private set; }

    [Setting] public Button GoBackCurrentBtn { get; private set; }

    /// <summary>
    /// Shows the level counted from 1, one more than the record holds.
    /// </summary>
    [Setting("On the button that leads back to it.")] public TextWidget OwnLevel { get; private set; }

    [Setting] public Button GotoNextBtn { get; private set; }

    [Setting("The second tab.")] public UIRect MissionContainer { get; private set; }

    [Setting] public AdvanceListScrollView ListMissionScrollView { get; private set; }

    [Setting("Of the missions.")] public CustomButton ClaimallBtn { get; private set; }
}
