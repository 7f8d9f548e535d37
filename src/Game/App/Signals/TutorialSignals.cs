namespace Drellix.Game.App.Signals;

// Signals of tutorials. A payload of a start names the panel's parent.

/// <summary>Saved by its numbers.</summary>
public enum TutorialIndex
{
    IntroGuide, SelectSkill, ShowShootingFence, NavigateToSelectGun, EquipGun, NavigateToEquipDrone, EquipDrone, ReceiveFirstStaff,
    StaffManagement, ResourceOverview, ExpandFacility, Attachment, MissionUnlock, MissionIntro, Deployment, FirstTouchGacha,
    FacilityLevel, NavigateToEquipWM, EquipWeaponMod, NavigateUnlockVehicleSlot, UnlockVehicleSlot, SlotSwap,
}

public sealed class TutorialStartSignal
{
    public TutorialIndex tutorialIndex;
    public bool stopTime;
    public Transform? parent;
}

public sealed class TutorialCompleteSignal
{
    public TutorialIndex tutorialIndex;
}

public sealed class TutorialMapIDSignal
{
    public ItemType Type;
    public int MapID;
    public int ID;
}

/// <summary>The tutorial in a battle goes on to its next lesson.</summary>
public sealed class TutorialShiftStateSignal
{
    public TutorialIndex tutorialIndex;
}
