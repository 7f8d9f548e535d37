namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Lessons of the garage that ended with the game, in their middle. They begin anew at home, unless the player has fitted by
/// himself what they are about.
/// </summary>
public static class UnfinishedLessons
{
    public static void Add(GameClientTracker tracker, UserRecordManager player)
    {
        if (WasLeft(player, TutorialIndex.NavigateToEquipDrone, TutorialIndex.EquipDrone) && HasUnusedDrone(player))
            tracker.AddScreenToTopOpen(typeof(TutorialNavigateToDroneEquipPresenter));
        else if (WasLeft(player, TutorialIndex.NavigateToEquipWM, TutorialIndex.EquipWeaponMod) && HasUnusedMod(player))
            tracker.AddScreenToTopOpen(typeof(TutorialNavigateToWMEquipPresenter));
    }

    static bool WasLeft(UserRecordManager player, TutorialIndex navigation, TutorialIndex lesson) =>
        player.GetTutorialState((int)navigation) && !player.GetTutorialState((int)lesson);

    static bool HasUnusedDrone(UserRecordManager player) => player.GetDrones().Count > 0 && player.GetDroneMapIDAtSlot(0) < 0;

    static bool HasUnusedMod(UserRecordManager player) =>
        player.GetModMapIDAtSlot(0) < 0 && player.GetMods().Exists(static mod => mod.ID == TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED);
}
