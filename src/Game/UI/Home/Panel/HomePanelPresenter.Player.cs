/*
 * Fills the player's corner of the home panel and opens the editor and level screens behind it.
 * ShowPlayer draws everything once when the panel starts; afterwards signals subscribed in Listen
 * call the single update methods for name, level dot and VIP. Values are read afresh from the user
 * record at each call, so the updates can run in whatever order the signals arrive. They all need
 * _view, which OnCreated sets.
 */
using Drellix.Game.Sdk.SignIn;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Home;

/// <summary>Who the player is: name, face, levels and country.</summary>
public sealed partial class HomePanelPresenter
{
    [Inject] readonly AvatarPlayerSO _avatarSo;
    [Inject] readonly AvatarPictures _pictures;
    [Inject] readonly AccountLevelIconSO _accountLevelIconSo;
    [Inject] readonly VipSO _vipSo;
    [Inject] readonly VIPBlueprint _vipBlueprint;
    [Inject] readonly SquadStats _stats;
    [Inject] readonly ServerSettings _server;

    /// <summary>
    /// One instance serves every opening of the editor; GetInfo refills it each time.
    /// </summary>
    readonly PlayerInfoModel _model = new() { AllowOverrideData = true };

    public void OnChangePlayerName() => _view.PlayerInfo.Nickname.Text = _userRecordManager.GetUserDisplayName();

    public void UpdateAvatar()
    {
        string? face = _avatarSo.GetItemWithID(_userRecordManager.GetPlayerAvatarID());
        _pictures.Show(_view.PlayerInfo.Avatar, face, _userRecordManager.GetAvatarURL()).Forget(this);
    }

    /// <summary>
    /// Lit for either reason: a promotion not yet shown, or a level reward to collect.
    /// </summary>
    public void OnRefreshAccLevelSignal() =>
        _view.PlayerInfo.AccLevelNotify?.Object.SetActive(_userRecordManager.CheckToRefreshPromotedLevel() || _userRecordManager.CheckNotifyAccLevelReward());

    /// <summary>Levels are shown from 0.</summary>
    public void ShowBonusLevelInfo()
    {
        // A stored level of 1 reads "0", while the badge is looked up with the unshifted 1.
        int level = _userRecordManager.GetPlayerLevel();
        _view.PlayerInfo.Level.Text = $"{level - 1}";
        _view.PlayerInfo.AccLevelImg.Icon = _accountLevelIconSo.BadgeOf(level);
    }

    /// <summary>Only the server gives points for it.</summary>
    public void UpdateVipInfo()
    {
        _view.PlayerInfo.OpenVipBtn?.Object.SetActive(_server.HasServer);
        // The record holds points only; the level is worked out from them by the table.
        int level = _vipBlueprint.GetVipLevel(_userRecordManager.GetVipPoint());
        if (_view.PlayerInfo.LevelVipTMP is { } text) text.Text = $"VIP {level}";
        if (_view.PlayerInfo.MedalVip is { } medal) medal.Icon = Nearest.At(_vipSo.VipDataList, level).IconSprite;
    }

    void OnClick_OpenPlayerInfoEditor() => _screenManager.OpenScreen<PlayerInfoEditorPresenter, PlayerInfoModel>(GetInfo());

    void OnClick_OpenPlayerAccLevel()
    {
        // A pending promotion goes first; the bonus screen opens once there is none.
        if (_userRecordManager.CheckToRefreshPromotedLevel()) _screenManager.OpenScreen<AccountLvUpPresenter>();
        else _screenManager.OpenScreen<AccountLvBonusPresenter>();
    }

    void ShowPlayer()
    {
        OnChangePlayerName();
        OnRefreshAccLevelSignal();
        ShowBonusLevelInfo();
        UpdateAvatar();
        UpdateVipInfo();
        int code = _userRecordManager.GetUserCode();
        _view.PlayerInfo.Uid.Text = $"ID: {code}";
        // Only the server gives numbers to players.
        _view.PlayerInfo.Uid.Object.SetActive(code > 1);
        // Draws what is known now; with an empty country code it asks for one, and the reply draws
        // the flag again.
        ShowFlag();
        if (_network.CountryCode.Length == 0) _network.RefreshCountryCode(_ => ShowFlag());
    }

    void ShowFlag()
    {
        // Also runs from the country reply, when the panel may already be destroyed.
        if (!this.IsAlive() || _view.PlayerInfo.Flag is not { } image) return;
        var flag = CountryFlagLoader.GetFlagFromResource(_network.CountryCode);
        // A code without a picture hides the flag, so that no earlier one stays in view.
        image.Object.SetActive(flag is not null);
        if (flag is not null) image.Icon = flag.Name;
    }

    PlayerInfoModel GetInfo()
    {
        _model.Code = _userRecordManager.GetUserCode();
        _model.Name = _userRecordManager.GetUserDisplayName();
        _model.AvatarID = _userRecordManager.GetPlayerAvatarID();
        _model.AccountLevel = _userRecordManager.GetPlayerLevel();
        _model.LevelStars = _userRecordManager.GetCountLevelStars();
        _model.AchievementPoints = _userRecordManager.GetAchievementPoints();
        _model.Power = _stats.GetTotalPowerOfAll();
        _model.AvatarURL = _userRecordManager.GetAvatarURL();
        _model.VipPoint = _userRecordManager.GetVipPoint();
        // The model is reused, so without this the slots of the last opening would be listed
        // again.
        _model.Slots.Clear();
        foreach (var vehicle in _userRecordManager.GetVehicles())
            if (vehicle.ID >= 0)
            {
                // Entries with a negative ID are left out. The slot is found by the vehicle's
                // MapID, not by its ID.
                int slot = _userRecordManager.GetSlotByVehicleMapID(vehicle.MapID);
                _model.Slots.Add(new SlotInfoModel { Index = slot, VehicleID = vehicle.ID, VehicleLevel = vehicle.Level });
            }
        return _model;
    }
}
