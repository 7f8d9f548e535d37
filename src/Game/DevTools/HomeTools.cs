using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.DevTools;

/// <summary>Opens what home shows rarely, and gives reasons for its red dots. Open it with ./play --scene HomeTools.</summary>
public sealed class HomeTools : Component
{
    const string Where = "home_tools";

    [Inject] readonly IScreenManager _screens;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly UserRecord _record;
    [Inject] readonly DailyTaskBlueprint _dailyTasks;

    public void ShowRating() => _screens.OpenScreen<RatingPresenter>();

    public void ShowRefill() => _screens.OpenScreen<RefillGasPresenter>();

    public void ShowAds() => _screens.OpenScreen<PopupDailyAdsPackPresenter>();

    public void ShowPromotion() => _screens.OpenScreen<RankUpNotifyPresenter, RankUpNotify>(RankUpNotify.Of(24));

    /// <summary>Makes the player's account one from before the weapon mods.</summary>
    public void ShowCompensation()
    {
        _record.Data.Inventory.AddWeapon(1, 0, [], false);
        (_record.Other.Legacy, _record.Other.Marked) = (true, false);
        _screens.OpenScreen<CompensatePresenter>();
    }

    public void GrantMod() => _player.AddModToInventory(1, 0, Where);

    public void GrantDrone() => _player.AddDroneToInventory(1, 0, Where);

    public void CompleteTask()
    {
        var task = _dailyTasks.First(row => row.Available && !_player.GetDailyMissionProgressAndStatus(row.ID, out _, out _, out _));
        _player.UpdateDailyMissionProgress(task.ID, task.MaxProgress, PlayerData.Records.TaskStatus.Doing);
    }

    /// <summary>The base begins to call.</summary>
    public void OpenBase() => _player.SetCompleteStep((int)TutorialIndex.StaffManagement);

    public void GrantCash() => _player.AddCash(1000, Where);
}
