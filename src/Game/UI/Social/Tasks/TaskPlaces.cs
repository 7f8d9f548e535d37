/*
 * Takes the player from a task to the part of the game where it is done. PlaceOf maps the task
 * type to a Place; Go asks WhyClosed whether that is open, closes the task list through the given
 * callback and then opens a screen or switches a tab by signal. Task rows ask Has beforehand, so
 * that their go button shows only where Go has somewhere to lead.
 */
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Social;

/// <summary>Where tasks and achievements are done.</summary>
public sealed class TaskPlaces(IScreenManager screens, SignalBus signalBus, UserRecordManager player, BasementRecordManager basement)
{
    /// <summary>The shop's page of coins.</summary>
    const int CoinPage = 1;

    /// <summary>Some are done by coming back, or by other tasks.</summary>
    public static bool Has(TaskType task) => PlaceOf(task) != Place.None;

    /// <param name="leave">Closes the list of tasks.</param>
    public void Go(TaskType task, Action leave)
    {
        var place = PlaceOf(task);
        if (place == Place.None) return;
        // A closed place only gives a toast; leave is not called, so the task list stays open.
        if (WhyClosed(place) is { } reason)
        {
            ToastManager.Say(reason);
            return;
        }
        // Has to come before a screen opens: the rows pass CloseCurrentScreen, which would
        // otherwise close the new screen.
        leave();
        // The barracks explain themselves to who comes from the valley.
        if (place == Place.Barrack && !player.GetTutorialState((int)TutorialIndex.Deployment)) place = Place.Base;
        // A new member of Place needs a case here, or the list would close and nothing would open.
        switch (place)
        {
            case Place.Levels: screens.OpenScreen<SelectLevelPresenter>(); break;
            case Place.Missions: screens.OpenScreen<MissionPanelPresenter>(); break;
            case Place.Barrack: screens.OpenScreen<BarrackPresenter>(); break;
            case Place.Banners: screens.OpenScreen<GachaPanelPresenter>(); break;
            case Place.Calendar: screens.OpenScreen<CheckMonthlyRewardPresenter>(); break;
            case Place.Coins: signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = CoinPage }); break;
            case Place.Garage: signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage }); break;
            case Place.Base: signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Base }); break;
        }
    }

    /// <summary>What opens the place; null when it is open.</summary>
    string? WhyClosed(Place place) => place switch
    {
        Place.Missions when !player.IsOpen(Feature.Missions) => ScriptLocalization.locked_mission,
        Place.Banners when !player.IsOpen(Feature.Gacha) => ScriptLocalization.locked_gacha,
        Place.Barrack or Place.Base when !player.IsOpen(Feature.Base) => BaseLock.Tell(ScriptLocalization.locked_base, basement),
        _ => null,
    };

    /// <summary>
    /// The order of TaskType matters, for the recruiting arm takes whatever lies in value from
    /// RecruitCStaff to RecruitStaff. Types not named here, new ones included, fall to Levels, so
    /// one that has no place must be listed under None.
    /// </summary>
    static Place PlaceOf(TaskType task) => task switch
    {
        TaskType.Login or TaskType.CompleteDailyTask or TaskType.CompleteWeeklyTask => Place.None,
        TaskType.CheckAttendance => Place.Calendar,
        TaskType.CollectCoin => Place.Coins,
        TaskType.CompleteAnyMission or TaskType.CompleteDefenseMission or TaskType.CompleteInterceptionMission => Place.Missions,
        TaskType.CompleteDeployment => Place.Barrack,
        >= TaskType.RecruitCStaff and <= TaskType.RecruitStaff => Place.Banners,
        TaskType.CollectMaterial or TaskType.UpgradeTechLab or TaskType.UpgradeBarrack or TaskType.UpgradeFactory
            or TaskType.UpgradeServiceCenter or TaskType.UpgradeCommandCenter => Place.Base,
        TaskType.SpendCoin or TaskType.UpgradeVehicle or TaskType.UpgradeAbility or TaskType.MaxEnhanceWM or TaskType.CollectWM
            or TaskType.CollectVehicle => Place.Garage,
        _ => Place.Levels,
    };

    enum Place { None, Levels, Missions, Barrack, Banners, Calendar, Coins, Garage, Base }
}
