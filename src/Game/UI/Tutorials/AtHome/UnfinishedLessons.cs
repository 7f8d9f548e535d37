namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Lessons of the garage that ended with the game, in their middle or before they began. They begin anew at home, unless the
/// player has by himself what they are about.
/// </summary>
public static class UnfinishedLessons
{
    /// <summary>Whoever has won them gets a drone, a weapon mod and a second vehicle.</summary>
    const int LevelOfDrone = 4, LevelOfMod = 7, LevelOfVehicles = 19;

    const int Mod = TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED;

    /// <summary>They come last: whatever opened after one would lead the player away from it.</summary>
    public static void Add(GameClientTracker tracker, UserRecordManager player)
    {
        if (IsModMissing(player)) player.AddResource(new ResourceRecord(ResourceType.WeaponMod, Mod, 1), "level_result", "level_reward");
        EndIfFitted(player, TutorialIndex.NavigateToEquipDrone, TutorialIndex.EquipDrone, player.GetDroneMapIDAtSlot(0));
        EndIfFitted(player, TutorialIndex.NavigateToEquipWM, TutorialIndex.EquipWeaponMod, player.GetModMapIDAtSlot(0));
        if (WasLeft(player, TutorialIndex.NavigateToEquipDrone, TutorialIndex.EquipDrone, LevelOfDrone) && HasUnusedDrone(player))
            tracker.AddScreenToOpen(typeof(TutorialNavigateToDroneEquipPresenter));
        else if (WasLeft(player, TutorialIndex.NavigateToEquipWM, TutorialIndex.EquipWeaponMod, LevelOfMod) && HasUnusedMod(player))
            tracker.AddScreenToOpen(typeof(TutorialNavigateToWMEquipPresenter));
        else if (IsVehicleMissing(player)) tracker.AddScreenToOpen(typeof(TutorialNavigateToUnlockVehicleSlotPresenter));
    }

    /// <summary>He left with the thing in place. Another vehicle in the first slot has none, which is no reason to tell him again.</summary>
    static void EndIfFitted(UserRecordManager player, TutorialIndex navigation, TutorialIndex lesson, int fitted)
    {
        if (fitted < 0 || !player.GetTutorialState((int)navigation)) return;
        using var passage = Meanwhile.Begin();
        player.SetCompleteStep((int)lesson);
    }

    /// <param name="level">Its result leads home to the lesson.</param>
    static bool WasLeft(UserRecordManager player, TutorialIndex navigation, TutorialIndex lesson, int level) =>
        (player.GetTutorialState((int)navigation) || HasJustWon(player, level)) && !player.GetTutorialState((int)lesson);

    static bool HasUnusedDrone(UserRecordManager player) => player.GetDrones().Count > 0 && player.GetDroneMapIDAtSlot(0) < 0;

    static bool HasUnusedMod(UserRecordManager player) => player.GetModMapIDAtSlot(0) < 0 && HasMod(player);

    /// <summary>He may have ended the game while its result was open.</summary>
    static bool HasJustWon(UserRecordManager player, int level) => player.GetMaxReachedLevel() == level + 1;

    /// <summary>The result gives it after a while.</summary>
    static bool IsModMissing(UserRecordManager player) => HasJustWon(player, LevelOfMod) && !HasMod(player)
        && !player.GetTutorialState((int)TutorialIndex.NavigateToEquipWM) && !player.GetTutorialState((int)TutorialIndex.EquipWeaponMod);

    static bool HasMod(UserRecordManager player) => player.GetMods().Exists(static mod => mod.ID == Mod);

    static bool IsVehicleMissing(UserRecordManager player) =>
        player.GetMaxReachedLevel() > LevelOfVehicles && !player.GetTutorialState((int)TutorialIndex.UnlockVehicleSlot)
        && !player.IsVehicleInInventory(VehicleConstants.LACERATOR) && !player.IsVehicleInInventory(VehicleConstants.PATHFINDER);
}
