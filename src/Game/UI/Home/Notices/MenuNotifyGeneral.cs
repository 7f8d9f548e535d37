using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.UI.Home;

/// <summary>What each red dot counts, read from the player's records whenever it is asked.</summary>
public sealed class MenuNotifyGeneral(UserRecordManager player, BasementRecordManager basement, EnhanceManager enhance, SlotBlueprint slots)
{
    const int SlotCount = UserRecordManager.SlotCount;

    /// <summary>The base opens with its first lesson; before it nothing there can want the player.</summary>
    bool IsBaseOpen => player.IsOpen(Feature.Base);

    public int Count(Notify type) => type switch
    {
        Notify.Garage => Sum(Notify.Car, Notify.Mod, Notify.Drone, Notify.Skin, Notify.Attachment, Notify.Skill) + CountDueSlot(),
        Notify.Car => player.GetVehicles().Count(item => item.IsNew),
        Notify.Mod => player.GetMods().Count(item => item.IsNew),
        Notify.Drone => player.GetDrones().Count(item => item.IsNew),
        Notify.Attachment => player.GetAttachments().Count(item => item.IsNew),
        Notify.Skin => player.GetSkins().Count(item => item.IsNew),
        Notify.ShopGeneral => StaticParams.ShopGeneralNotify,
        Notify.EnhanceCar => CountTunable(),
        Notify.Skill => player.GetVehicles().Count(vehicle => player.HasNewVehicleSkill(vehicle.ID, -1)),
        Notify.Base => IsBaseOpen ? Count(Notify.StaffMng) + Sum(Notify.RawFuel, Notify.RawCMetal, Notify.RawPMetal, Notify.TechLab, Notify.Barrack) : 0,
        Notify.StaffMng => Sum(Notify.NewStaffBarrack, Notify.NewStaffTechLab, Notify.NewStaffFactory,
            Notify.NewStaffServiceCenter, Notify.NewStaffWaitingList),
        Notify.NewStaffBarrack => CountNewStaff(type, FacilityType.Barrack),
        Notify.NewStaffTechLab => CountNewStaff(type, FacilityType.TechLab),
        Notify.NewStaffFactory => CountNewStaff(type, FacilityType.Factory),
        Notify.NewStaffServiceCenter => CountNewStaff(type, FacilityType.ServiceCenter),
        Notify.NewStaffWaitingList => CountNewStaff(type, FacilityType.WaitingRoom),
        Notify.TechLab or Notify.FunctionTechLab => IsBaseOpen ? Sum(Notify.CraftVehicle, Notify.CraftWeapon, Notify.CraftDrone, Notify.CraftAttachment) : 0,
        Notify.CraftVehicle => CountCrafts(ItemType.Car),
        Notify.CraftWeapon => CountCrafts(ItemType.Weapon),
        Notify.CraftDrone => CountCrafts(ItemType.Drone),
        Notify.CraftAttachment => CountCrafts(ItemType.Attachment),
        Notify.Barrack or Notify.FunctionBarrack => basement.GetNumberCompletedDeployment(),
        Notify.RawFuel => CountShortage(ResourceType.FuelResource, ResourceType.RawFuel),
        Notify.RawCMetal => CountShortage(ResourceType.CommonMetal, ResourceType.RawCMetal),
        Notify.RawPMetal => CountShortage(ResourceType.PreciousMetal, ResourceType.RawPMetal),
        Notify.DailyWeeklyTask => Sum(Notify.DailyTask, Notify.WeeklyTask),
        Notify.DailyTask => player.GetDailyMissionStatusCount(TaskStatus.Complete),
        Notify.WeeklyTask => player.GetWeeklyMissionStatusCount(TaskStatus.Complete),
        Notify.Achievement => player.GetAchievementCompleteCount(),
        _ => 0,
    };

    int Sum(params ReadOnlySpan<Notify> types)
    {
        int sum = 0;
        foreach (var type in types) sum += Count(type);
        return sum;
    }

    /// <summary>1 when a slot costs nothing any more and is still locked. They are unlocked one after the other.</summary>
    int CountDueSlot()
    {
        int reached = player.GetMaxReachedLevel();
        for (int slot = 0; slot < SlotCount; slot++)
            if (!player.IsSlotUnlocked(slot) && reached >= slots[slot].LevelUnlock) return 1;
        return 0;
    }

    int CountTunable()
    {
        int count = 0;
        for (int slot = 0; slot < SlotCount && player.IsSlotUnlocked(slot); slot++)
            if (enhance.CanTune(player.GetVehicleMapIDAtSlot(slot))) count++;
        return count;
    }

    /// <summary>One look at a place is enough; only who comes later counts again.</summary>
    int CountNewStaff(Notify type, FacilityType facility)
    {
        var seen = StaticParams.SeenStaff.GetValueOrDefault(type);
        return basement.GetAllStaff().Exists(staff => staff.IsNew && staff.Facility == facility && seen?.Contains(staff) != true) ? 1 : 0;
    }

    /// <summary>A kind of which nothing can be built has no tab to look at.</summary>
    int CountCrafts(ItemType type)
    {
        if (basement.GetCraftItemCollectionWithType(type).Count == 0) return 0;
        return basement.GetItemCraftCompleted((int)type) + basement.GetItemCraftReady((int)type) + (basement.IsNotSeenCraftTab(type) ? 1 : 0);
    }

    /// <summary>1 when less is there than the factory turns into its product in an hour.</summary>
    int CountShortage(ResourceType made, ResourceType raw) => player.GetResourceWithTypeFloat(raw) < basement.GetAmountProcessedInConstTime(made) ? 1 : 0;
}
