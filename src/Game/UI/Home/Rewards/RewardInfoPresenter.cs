/*
 * Wraps each reward in the record class whose cell can show it, fills the group and starts the
 * reveal. The cells have to exist before ShowAnim, which prepares them.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Shows what the player has got. It can be closed once everything is there.</summary>
[PopupInfo("RewardInfo", isCloseWhenTapOutside: true)]
public sealed class RewardInfoPresenter(SignalBus signalBus) : BasePopupPresenter<PopupRewardInfo, ResultModel>(signalBus)
{
    public override void CloseView()
    {
        // Requests to close are dropped, not kept for later, until the view allows it.
        if (View.CanEscape) base.CloseView();
    }

    protected override void BindData(ResultModel model)
    {
        View.AdvanceGroup.ShowRewards([.. model.resources.Select(RecordOf)]);
        View.ShowAnim();
        AudioManager.Play2DSfx("ui_claim_coin");
    }

    /// <summary>
    /// The class made here decides the cell: staff gets RewardStaffInfo, the rest
    /// RewardResourceInfo.
    /// </summary>
    static Data RecordOf(ResourceRecord reward) => reward.Type == ResourceType.Staff
        ? new StaffRewardDetail { resourceRecord = reward }
        : new ResourceRewardDetail { resourceRecord = reward };
}
