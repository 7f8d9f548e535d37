/*
 * Turns the player's VIP points into a level through the blueprint, and sets the bar, the texts
 * and the two medals from it. The list gets a row for each level from 1 up, drawn by VipCellView,
 * and is then moved to the row of the player's own level.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>What each VIP level gives, and how far the player is.</summary>
[PopupInfo("PopupVip", isCloseWhenTapOutside: true)]
public sealed class PopupVipPresenter(SignalBus signalBus, UserRecordManager userRecordManager, VIPBlueprint vipBlueprint)
    : BasePopupPresenter<PopupVipView>(signalBus)
{
    public override void BindData()
    {
        int points = userRecordManager.GetVipPoint(), level = vipBlueprint.GetVipLevel(points), need = vipBlueprint.GetVipPointToReachLevel(level + 1);
        // Decided before the division: 30 points of 120 give 0.25 and "30/120", while points at or
        // above the need fill the bar and put the same level on both sides.
        bool isTop = points >= need;
        int next = isTop ? level : level + 1;
        View.VipPointSlider.Value = isTop ? 1 : (float)points / need;
        View.VipPointTMP.Text = isTop ? ScriptLocalization.max : $"{points}/{need}";
        View.CurrentLevelTMP.Text = $"VIP {level}";
        View.NextLevelTMP.Text = $"VIP {next}";
        View.CurrentMedal.SetVipLevel(level);
        View.NextMedal.SetVipLevel(next);
        var rows = Enumerable.Range(1, vipBlueprint.Count - 1).Select(id => new VipScrollData { vipId = id, count = vipBlueprint.GetBuffQuantity(id) });
        View.VipInfoScrollView.LoadData([.. rows]);
        // Level 0 has no row, so level 3 is at index 2, and level 0 falls back to the first row.
        View.VipInfoScrollView.MoveScrollViewToItem(Math.Max(0, level - 1));
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }
}

public sealed class PopupVipView : BaseView
{
    [Setting] public AdvanceScrollView VipInfoScrollView { get; private set; }

    [Setting] public MedalVip CurrentMedal { get; private set; }

    [Setting] public MedalVip NextMedal { get; private set; }

    [Setting("From 0 to 1.")] public RangeWidget VipPointSlider { get; private set; }

    [Setting] public TextWidget VipPointTMP { get; private set; }

    [Setting] public TextWidget CurrentLevelTMP { get; private set; }

    [Setting] public TextWidget NextLevelTMP { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }
}
