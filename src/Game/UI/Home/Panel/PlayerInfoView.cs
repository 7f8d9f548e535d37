namespace Drellix.Game.UI.Home;

/// <summary>The player's card in short.</summary>
public sealed class PlayerInfoView : Component
{
    [Setting] Image _avatar;
    [Setting] Image? _flag;
    [Setting("The badge of the account's rank.")] Image _accLevelImg;
    [Setting] TextWidget _nickname;
    [Setting] TextWidget _uid;
    [Setting] TextWidget _level;
    [Setting] Button? _playerInfoBtn;
    [Setting] Button? _avatarBtn;
    [Setting] Button? _accLevelBtn;
    [Setting] Button? _openVipBtn;
    [Setting] UIRect? _accLevelNotify;
    [Setting] Image? _medalVip;
    [Setting] TextWidget? _levelVipTMP;

    public Image Avatar => _avatar;

    public Image? Flag => _flag;

    public Image AccLevelImg => _accLevelImg;

    public TextWidget Nickname => _nickname;

    public TextWidget Uid => _uid;

    public TextWidget Level => _level;

    public Button? PlayerInfoBtn => _playerInfoBtn;

    public Button? AvatarBtn => _avatarBtn;

    public Button? AccLevelBtn => _accLevelBtn;

    public Button? OpenVipBtn => _openVipBtn;

    public UIRect? AccLevelNotify => _accLevelNotify;

    public Image? MedalVip => _medalVip;

    public TextWidget? LevelVipTMP => _levelVipTMP;
}
