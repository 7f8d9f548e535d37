/*
 * Shows every common and premium reward of one battle pass in two lists. The ID comes with the
 * model that BattlePassPresenter hands over, and the lists are filled whenever a model is bound.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>All that the season gives, on each of its tracks.</summary>
[PopupInfo("InfoRewardBattlePass", isCloseWhenTapOutside: true)]
public sealed class InfoRewardBattlePassPresenter(SignalBus signalBus, PlayerBattlePassBlueprint passes)
    : BasePopupPresenter<InfoRewardBattlePassView, BattlePassModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(BattlePassModel model)
    {
        Load(View.CommonRewardList, passes.GetAllCommonRewards(model.battlePassID));
        Load(View.PremiumRewardList, passes.GetAllPremiumRewards(model.battlePassID));
    }

    /// <summary>
    /// Wraps each record in ScrollResourceData, the row type that RewardCellView and RewardItemView
    /// draw. An empty array gives an empty list.
    /// </summary>
    static void Load(AdvanceListScrollView list, ResourceRecord[] rewards) =>
        list.LoadData([.. rewards.Select(record => new ScrollResourceData { record = record })]);
}

public sealed class InfoRewardBattlePassView : BaseView
{
    [Setting] public AdvanceListScrollView CommonRewardList { get; private set; }

    [Setting] public AdvanceListScrollView PremiumRewardList { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }
}
