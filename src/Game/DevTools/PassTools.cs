using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.DevTools;

/// <summary>
/// Brings a player to where the battle pass, the banners and the calendars can be tried out, over the running home scene.
/// Open it with ./play --scene PassTools.
/// </summary>
public sealed class PassTools : Component
{
    const string Where = "pass_tools";
    const int AllStars = 111, Levels = 12, VipPoints = 400;

    [Setting("Shown on demand.")] SceneObject _vehicles;

    [Inject] readonly IScreenManager _screens;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly UserRecord _record;
    [Inject] readonly TimeUpdater _time;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>Opens what only later levels open, and pays for it.</summary>
    public void Grant()
    {
        while (_player.GetMaxReachedLevel() < Levels) _player.CompleteLevel(_player.GetMaxReachedLevel(), LevelDifficulty.Easy, AllStars);
        _player.RefreshPromotedLevel();
        _player.AddResourceWithType(ResourceType.SupplyTicket, 0, 12, 0, Where);
        _player.AddCash(2000, Where);
    }

    public void AddExp(int amount) => _player.AddExpBattlePass(0, amount, Where);

    public void TakePass()
    {
        _player.UpgradePremiumBattlePass(0);
        _signalBus.Fire<ScrollToCurrentLevelBattlePassSignal>();
    }

    public void SkipHours(int hours) => _time.Skip(TimeSpan.FromHours(hours));

    public void AddVipPoints()
    {
        _record.Data.MustGetServerData.VIPPoint += VipPoints;
        _signalBus.Fire<VipPointUpdateSignal>();
    }

    public void ShowPass() => _screens.OpenScreen<BattlePassPresenter, BattlePassModel>(new BattlePassModel());

    public void ShowBanners() => _screens.OpenScreen<GachaPanelPresenter>();

    public void ShowVip() => _screens.OpenScreen<PopupVipPresenter>();

    public void ShowVipProgress() =>
        _screens.OpenScreen<PopupVipProgressPresenter, VipProgressModel>(new VipProgressModel { previousVipPoint = 90, currentVipPoint = 500 });

    /// <summary>The banner that has no page on the screen of the banners.</summary>
    public void ShowVehicles()
    {
        _vehicles.Show();
        _vehicles.GetBelow<VehicleGachaPanel>()!.Refresh();
    }

    /// <summary>Each offer that no screen of the game opens, or not today.</summary>
    public void ShowSupplyPack() => _screens.OpenScreen<SupperSupplyPackagePresenter, BasePackageModel>(new BasePackageModel());

    public void ShowEvoPack() => _screens.OpenScreen<EvoPackagePresenter, BasePackageModel>(new BasePackageModel());

    public void ShowResourceOffer() => _screens.OpenScreen<InfoResourceShopPresenter, InfoSpecialShopModel>(new InfoSpecialShopModel { ID = 1 });

    public void ShowFirstDays() => _screens.OpenScreen<FirstLoginIntervalPresenter>();

    public void ShowMonth() => _screens.OpenScreen<CheckMonthlyRewardPresenter>();

    public void ShowAttendance()
    {
        _player.BuyAttendancePack(TimeUtils.GetCurrentTimestampInSeconds());
        _screens.OpenScreen<CheckAttendancePresenter>();
    }
}
