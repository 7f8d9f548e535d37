/*
 * Three popups share the waiting and closing of NavigationPresenter and differ in the pair of
 * indexes they hand to it: the step written down at home, and the lesson begun after it. If that
 * lesson is already done, closing does neither. Only the weapon mod's popup adds to the start,
 * with a second signal that carries the mod's map ID.
 */
namespace Drellix.Game.UI.Tutorials;

// Home passes over what else it would show while a screen with "Tutorial" in its name waits.

[PopupInfo("TutorialNavigateToDroneEquip", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class TutorialNavigateToDroneEquipPresenter(SignalBus signalBus, UserRecordManager player)
    : NavigationPresenter<TutorialNavigateToDroneEquipView>(signalBus, player, TutorialIndex.NavigateToEquipDrone, TutorialIndex.EquipDrone);

public sealed class TutorialNavigateToDroneEquipView : NavigationView;

/// <summary>Also says which of the player's mods the next tutorial is about.</summary>
[PopupInfo("TutorialNavigateToWMEquip", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class TutorialNavigateToWMEquipPresenter(SignalBus signalBus, UserRecordManager player)
    : NavigationPresenter<TutorialNavigateToWMEquipView>(signalBus, player, TutorialIndex.NavigateToEquipWM, TutorialIndex.EquipWeaponMod)
{
    /// <summary>The mod that splits shots.</summary>
    public const int ID_WEAPON_MOD_CLAIMED = 4;

    protected override void BeginNext()
    {
        // The start goes out first, because CanvasTutorials may make the lesson's panel only on
        // that signal, and a panel not yet made cannot hear the ID.
        base.BeginNext();
        // Of several mods with this ID the last in the list is taken; with none, the map ID is -1.
        int mapID = Player.GetMods().FindLast(static mod => mod.ID == ID_WEAPON_MOD_CLAIMED)?.MapID ?? -1;
        SignalBus.Fire(new TutorialMapIDSignal { Type = ItemType.Mod, ID = ID_WEAPON_MOD_CLAIMED, MapID = mapID });
    }
}

public sealed class TutorialNavigateToWMEquipView : NavigationView;

[PopupInfo("TutorialNavigateToUnlockSlot", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class TutorialNavigateToUnlockVehicleSlotPresenter(SignalBus signalBus, UserRecordManager player)
    : NavigationPresenter<TutorialNavigateToUnlockSlotView>(signalBus, player, TutorialIndex.NavigateUnlockVehicleSlot, TutorialIndex.UnlockVehicleSlot);

public sealed class TutorialNavigateToUnlockSlotView : NavigationView;
