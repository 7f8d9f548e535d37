namespace Drellix.Game.UI.Home;

public sealed class HomePanelView : Component
{
    [Setting] Button _btnPlay;
    [Setting("Where the next battle leads.")] TextWidget? _txtChapter;
    [Setting] Button? _btnSetting;
    [Setting] Button? _btnRanking;
    [Setting] Button? _monthlyLoginBtn;
    [Setting] Button? _chatBtn;
    [Setting] Button? _rewardAdsBtn;
    [Setting] Button? _gachaBtn;
    [Setting] Button? _attendanceBtn;
    [Setting] Button? _techLabBtn;
    [Setting] Button? _dailyAdsBtn;
    [Setting] Button? _battlePassBtn;
    [Setting("How far the pass is on the way to its next level.")] RangeWidget? _battlePassLevel;
    [Setting("The level of the pass.")] TextWidget? _battlePassNumber;
    [Setting] Button? _taskBtn;
    [Setting] Button? _achievementBtn;
    [Setting] Button? _friendBtn;
    [Setting] Button? _mailBoxBtn;
    [Setting] PlayerInfoView _playerInfo;
    [Setting] UIRect? _notifyBattlePass;
    [Setting] UIRect? _notifyClaimableRewardAds;
    [Setting] UIRect? _notifyAttendance;
    [Setting("Shown while the offer behind that button waits for a level.")] UIRect? _attendanceLock;
    [Setting] UIRect? _notifyMonthlyLogin;
    [Setting] UIRect? _notifyFriend;
    [Setting("Every mail dot of the panel.")] UIRect[] _notifyMailBoxes = [];
    [Setting("The notice line.")] UIScrollManager _scrollManager;

    public Button BtnPlay => _btnPlay;

    public TextWidget? TxtChapter => _txtChapter;

    public Button? BtnSetting => _btnSetting;

    public Button? BtnRanking => _btnRanking;

    public Button? BtnMonthlyLogin => _monthlyLoginBtn;

    public Button? BtnChat => _chatBtn;

    public Button? BtnRewardAds => _rewardAdsBtn;

    public Button? BtnGacha => _gachaBtn;

    public Button? BtnAttendance => _attendanceBtn;

    public Button? BtnTechLab => _techLabBtn;

    public Button? BtnDailyAds => _dailyAdsBtn;

    public Button? BtnBattlePass => _battlePassBtn;

    public RangeWidget? BattlePassLevel => _battlePassLevel;

    public TextWidget? BattlePassNumber => _battlePassNumber;

    public Button? BtnTask => _taskBtn;

    public Button? BtnAchievement => _achievementBtn;

    public Button? BtnFriend => _friendBtn;

    public Button? BtnMailBox => _mailBoxBtn;

    public PlayerInfoView PlayerInfo => _playerInfo;

    public UIRect? NotifyBattlePass => _notifyBattlePass;

    public UIRect? NotifyClaimableRewardAds => _notifyClaimableRewardAds;

    public UIRect? NotifyAttendance => _notifyAttendance;

    public UIRect? AttendanceLock => _attendanceLock;

    public UIRect? NotifyMonthlyLogin => _notifyMonthlyLogin;

    public UIRect? NotifyFriend => _notifyFriend;

    public IReadOnlyList<UIRect> NotifyMailBoxes => _notifyMailBoxes;

    public UIScrollManager ScrollManager => _scrollManager;
}
