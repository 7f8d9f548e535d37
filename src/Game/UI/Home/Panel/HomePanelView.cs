/*
 * Holds the widgets of the home panel, set in the layout, for HomePanelPresenter to fill and bind.
 * It has no behaviour of its own. Nullable members may be left out, and the presenter then skips
 * them; the others are used without a check and must be set.
 */
namespace Drellix.Game.UI.Home;

public sealed class HomePanelView : Component
{
    [Setting] public Button BtnPlay { get; private set; }
    [Setting("Where the next battle leads.")] public TextWidget? TxtChapter { get; private set; }
    [Setting] public Button? BtnSetting { get; private set; }
    [Setting] public Button? BtnRanking { get; private set; }
    [Setting] public Button? MonthlyLoginBtn { get; private set; }
    [Setting] public Button? ChatBtn { get; private set; }
    /// <summary>
    /// Its parent is what gets hidden once the ads pack is complete, so the button needs a parent
    /// that holds nothing else.
    /// </summary>
    [Setting] public Button? RewardAdsBtn { get; private set; }
    [Setting] public Button? GachaBtn { get; private set; }
    [Setting] public Button? AttendanceBtn { get; private set; }
    [Setting] public Button? TechLabBtn { get; private set; }
    /// <summary>
    /// Shown and hidden through its parent, too.
    /// </summary>
    [Setting] public Button? DailyAdsBtn { get; private set; }
    [Setting] public Button? BattlePassBtn { get; private set; }
    /// <summary>
    /// Takes a share from 0 to 1, where 1 also stands for a pass without a further level.
    /// </summary>
    [Setting("How far the pass is on the way to its next level.")] public RangeWidget? BattlePassLevel { get; private set; }
    [Setting("The level of the pass.")] public TextWidget? BattlePassNumber { get; private set; }
    [Setting] public Button? TaskBtn { get; private set; }
    [Setting] public Button? AchievementBtn { get; private set; }
    [Setting] public Button? FriendBtn { get; private set; }
    [Setting] public Button? MailBoxBtn { get; private set; }
    [Setting] public PlayerInfoView PlayerInfo { get; private set; }
    [Setting] public UIRect? NotifyBattlePass { get; private set; }
    [Setting] public UIRect? NotifyClaimableRewardAds { get; private set; }
    [Setting] public UIRect? NotifyAttendance { get; private set; }
    [Setting("Shown while the offer behind that button waits for a level.")] public UIRect? AttendanceLock { get; private set; }
    [Setting] public UIRect? NotifyMonthlyLogin { get; private set; }
    [Setting] public UIRect? NotifyFriend { get; private set; }
    [Setting("Every mail dot of the panel.")] UIRect[] _notifyMailBoxes = [];
    [Setting("The notice line.")] public UIScrollManager ScrollManager { get; private set; }

    /// <summary>
    /// Lets the presenter go through the dots without offering a way to replace them.
    /// </summary>
    public IReadOnlyList<UIRect> NotifyMailBoxes => _notifyMailBoxes;
}
