/*
 * Runs the achievement popup: the points, the list and a button that claims whatever is ready.
 * LoadList reads the status of the achievements, sorts them with TaskOrder and hands the rows to
 * the scroll view. ReceiveAll claims through UserRecordManager first, then tells the rows by
 * signal to fly their rewards, and a routine reloads the list half a second later. Meanwhile
 * _isClaiming holds off another claim of this kind, and _claimed keeps the IDs whose rows may
 * shine after the reload.
 */
using Drellix.Game.UI.Shared;

using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.UI.Social;

/// <summary>All achievements at the step that the player works on, and the points that they gave.</summary>
[PopupInfo("PlayerAchievement", isCloseWhenTapOutside: true)]
public sealed class PlayerAchievementPresenter(SignalBus signalBus, UserRecordManager player, AchievementBlueprint achievements, StaffRewards staff)
    : BasePopupPresenter<PlayerAchievementView>(signalBus)
{
    /// <summary>Seconds for the rewards to fly before the list changes.</summary>
    const float Pause = 0.5f;

    readonly HashSet<int> _claimed = [];
    bool _isClaiming;

    public override void BindData()
    {
        // Reset on binding, since a claim whose routine did not finish would otherwise leave the
        // button without effect.
        _isClaiming = false;
        _claimed.Clear();
        ShowPoints();
        Listen<SpecialResourceChangedSignal>(signal =>
        {
            if (signal.type == ResourceType.AchievementPoint) ShowPoints();
        });
        Listen<ClaimAllAchievementSignal>(signal => _claimed.UnionWith(signal.taskIDs));
        Listen<ReceivePlayerTaskSignal>(ShowClaimable);
        if (FlyManager.Exists) FlyManager.Instance.AchievementPoints = View.AchievementTrans;
        LoadList();
    }

    public override void Dispose()
    {
        base.Dispose();
        if (FlyManager.Exists) FlyManager.Instance.AchievementPoints = null;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.ReceiveAllBtn.OnClick.Add(ReceiveAll);
    }

    void ShowPoints() => View.TextAchievement.Text = $"{player.GetAchievementPoints()}";

    void ShowClaimable() => View.ReceiveAllBtn.IsOff = player.GetAchievementCompleteCount() == 0;

    void LoadList()
    {
        var rows = new List<(TaskStatus Status, PlayerTaskAchievementViewData Row)>();
        foreach (var record in achievements)
        {
            if (!player.GetAchievementProgressAndStatus(record.ID, out _, out var status, out _)) continue;
            rows.Add((status, new PlayerTaskAchievementViewData { ID = record.ID, record = record, needShinny = _claimed.Contains(record.ID) }));
        }
        // The IDs serve for one load only; kept longer, they would let old claims light up rows
        // again.
        _claimed.Clear();
        // The sort is stable, so achievements in progress, which share the key 0, keep the order
        // of the table.
        View.ListAchievement.LoadData([.. rows.OrderBy(row => TaskOrder.Of(row.Status, row.Row.ID)).Select(row => row.Row)]);
        View.EmptyObj.Object.SetActive(rows.Count == 0);
        ShowClaimable();
    }

    void ReceiveAll()
    {
        if (_isClaiming || player.ClaimAllAchievement() is not { Length: > 0 } rewards) return;
        // The rows must hear this before the reload, while their fields still hold the claimable
        // state and their reward places the claimed step.
        SignalBus.Fire(new ClaimAllRewardSignal());
        SignalBus.Fire(new ReceivePlayerTaskSignal { taskMissionType = TaskMissionType.Achievement });
        staff.Receive(rewards, shows: true);
        _isClaiming = true;
        View.StartRoutine(LoadLater());
    }

    IEnumerator<Wait> LoadLater()
    {
        yield return Wait.RealSeconds(Pause);
        _isClaiming = false;
        LoadList();
    }
}

public sealed class PlayerAchievementView : BaseView
{
    [Setting] public Button CloseBtn { get; private set; }

    [Setting] public Button ReceiveAllBtn { get; private set; }

    [Setting("The points so far.")] public TextWidget TextAchievement { get; private set; }

    [Setting("Where new points fly.")] public UIRect AchievementTrans { get; private set; }

    [Setting] public AdvanceListScrollView ListAchievement { get; private set; }

    [Setting("Shown before the first battle.")] public UIRect EmptyObj { get; private set; }
}
