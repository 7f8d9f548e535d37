/*
 * Lists the account levels with their bonuses and shows above them how far the player is from the
 * next one. BindData makes one row of data for each level, from the highest down to 2, and scrolls
 * close to the player's own. Levels are displayed one lower than they are counted, so level 2
 * reads as 1.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>What each account level gives, the highest on top.</summary>
[PopupInfo("AccountLvBonus", isCloseWhenTapOutside: true)]
public sealed class AccountLvBonusPresenter(SignalBus signalBus, UserRecordManager player, AccountLevelBlueprint levels, AccountLevelIconSO badges)
    : BasePopupPresenter<AccountLvBonusView>(signalBus)
{
    /// <summary>Rows above that of the player's own level.</summary>
    const int RowsAbove = 2;

    public override void BindData()
    {
        ShowWay();
        // The count is one more than the highest level: a count of 11 gives rows for 10 down to 2.
        int highest = levels.GetMaxCountLevel() - 1;
        var rows = new List<Data>();
        for (int level = highest; level >= 2; level--) rows.Add(new LevelBonusData { level = level });
        View.LevelBonusScrollView.LoadData(rows);
        // A level's row is highest minus level. With highest 10 and the player at 6 that is row 4,
        // so the list moves to row 2; at level 9 the result of -1 becomes 0. The inner Max keeps
        // the upper bound from dropping below 0 when there are no rows, as Clamp would throw.
        View.LevelBonusScrollView.MoveScrollViewToItem(Math.Clamp(highest - player.GetPlayerLevel() - RowsAbove, 0, Math.Max(0, rows.Count - 1)));
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }

    /// <summary>To the next level, counted as in its row.</summary>
    void ShowWay()
    {
        // On the highest level next is the level itself, so both badges are the same.
        int level = player.GetPlayerLevel(), next = Math.Min(level + 1, levels.GetMaxCountLevel() - 1);
        int stars = player.GetCountLevelStars(), end = levels[next].StarReq;
        View.Badge.Icon = badges.BadgeOf(level);
        View.Level.Text = $"{level - 1}";
        View.NextBadge.Icon = badges.BadgeOf(next);
        View.NextLevel.Text = $"{next - 1}";
        // When end is 0 the comparison fails for 0 stars too, so nothing is divided by zero.
        View.Way.Value = stars < end ? (float)stars / end : 1;
        View.Stars.Text = stars < end ? $"{stars}/{end}" : ScriptLocalization.max;
    }
}

public sealed class AccountLvBonusView : BaseView
{
    [Setting] public AdvanceListScrollView LevelBonusScrollView { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting("Of the player's rank.")] public Image Badge { get; private set; }

    [Setting] public TextWidget Level { get; private set; }

    [Setting("Of the next level's rank.")] public Image NextBadge { get; private set; }

    [Setting] public TextWidget NextLevel { get; private set; }

    [Setting("From 0 to 1.")] public RangeWidget Way { get; private set; }

    [Setting] public TextWidget Stars { get; private set; }
}
