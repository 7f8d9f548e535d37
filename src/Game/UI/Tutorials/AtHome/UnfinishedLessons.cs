namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Lessons of the garage that ended with the game, in their middle or before they began. They begin anew at home, unless the
/// player has by himself what they are about.
/// </summary>
public static class UnfinishedLessons
{
    /// <summary>Whoever has won it gets a second vehicle.</summary>
    const int LevelOfVehicles = 19;

    public static void Add(GameClientTracker tracker, UserRecordManager player)
    {
        if (WasLeft(player, TutorialIndex.NavigateToEquipDrone, TutorialIndex.EquipDrone) && HasUnusedDrone(player))
            tracker.AddScreenToTopOpen(typeof(TutorialNavigateToDroneEquipPresenter));
        else if (WasLeft(player, TutorialIndex.NavigateToEquipWM, TutorialIndex.EquipWeaponMod) && HasUnusedMod(player))
            tracker.AddScreenToTopOpen(typeof(TutorialNavigateToWMEquipPresenter));
        else if (IsVehicleMissing(player)) tracker.AddScreenToTopOpen(typeof(TutorialNavigateToUnlockVehicleSlotPresenter));
    }

    static bool WasLeft(UserRecordManager player, TutorialIndex navigation, TutorialIndex lesson) =>
        player.GetTutorialState((int)navigation) && !player.GetTutorialState((int)lesson);

    static bool HasUnusedDrone(UserRecordManager player) => player.GetDrones().Count > 0 && player.GetDroneMapIDAtSlot(0) < 0;

    static bool HasUnusedMod(UserRecordManager player) =>
        player.GetModMapIDAtSlot(0) < 0 && player.GetMods().Exists(static mod => mod.ID == TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED);

    static bool IsVehicleMissing(UserRecordManager player) =>
        player.GetMaxReachedLevel() > LevelOfVehicles && !player.GetTutorialState((int)TutorialIndex.UnlockVehicleSlot)
        && !player.IsVehicleInInventory(VehicleConstants.LACERATOR) && !player.IsVehicleInInventory(VehicleConstants.PATHFINDER);
}
