namespace Drellix.Game.UI.Social;

/// <summary>What each account level gives, the highest on top.</summary>
[PopupInfo("AccountLvBonus", isCloseWhenTapOutside: true)]
public sealed class AccountLvBonusPresenter(SignalBus signalBus, UserRecordManager player, AccountLevelBlueprint levels)
    : BasePopupPresenter<AccountLvBonusView>(signalBus)
{
    /// <summary>Rows above that of the player's own level.</summary>
    const int RowsAbove = 2;

    public override void BindData()
    {
        int highest = levels.GetMaxCountLevel() - 1;
        var rows = new List<Data>();
        for (int level = highest; level >= 2; level--) rows.Add(new LevelBonusData { level = level });
        View.LevelBonusScrollView.LoadData(rows);
        View.LevelBonusScrollView.MoveScrollViewToItem(Math.Clamp(highest - player.GetPlayerLevel() - RowsAbove, 0, Math.Max(0, rows.Count - 1)));
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }
}

public sealed class AccountLvBonusView : BaseView
{
    [Setting] public AdvanceListScrollView LevelBonusScrollView { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }
}
